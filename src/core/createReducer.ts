import type { UnknownAction } from 'redux';

interface Action {
  type: string;
}

/** Every action that a module of creators makes. */
export type ActionsOf<Creators> = ReturnType<Extract<Creators[keyof Creators], (...args: never[]) => Action>>;

type PayloadOf<Known extends Action, Type> =
  Extract<Known, { type: Type }> extends { payload: infer Payload } ? Payload : void;

/** What each action changes in the state. */
export type Transitions<State, Known extends Action> = {
  [Type in Known['type']]?: (payload: PayloadOf<Known, Type>, state: State) => Partial<State>;
};

type Transition<State> = (payload: unknown, state: State) => Partial<State>;

/** The one way to write a reducer: a table with what each action changes. */
export const createReducer =
  <State extends object, Known extends Action = never>(
    initialState: State,
    transitions: Transitions<State, Known>,
  ) =>
  (state: State = initialState, action: UnknownAction): State => {
    const transition = (transitions as Record<string, Transition<State> | undefined>)[action.type];
    if (!transition) return state;
    const changes = transition(action.payload, state);
    return changes === state ? state : { ...state, ...changes };
  };
