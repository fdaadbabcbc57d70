import type { UnknownAction } from 'redux';

interface Action {
  type: string;
}

/** Union of the actions that a module of action creators returns. */
export type ActionsOf<Creators> = ReturnType<Extract<Creators[keyof Creators], (...args: never[]) => Action>>;

type PayloadOf<Known extends Action, Type> =
  Extract<Known, { type: Type }> extends { payload: infer Payload } ? Payload : void;

/** Maps action types to the fields of the state that they change. */
export type Transitions<State, Known extends Action> = {
  [Type in Known['type']]?: (payload: PayloadOf<Known, Type>, state: State) => Partial<State>;
};

type Transition<State> = (payload: unknown, state: State) => Partial<State>;

/** Every reducer is built by this function, from a table of `Transitions`. */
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
