/*
 * Defines the signature of the handlers that FsmState stores per event id.
 */
namespace Brevonet;

public delegate void FsmEventHandler<T>(IFsm<T> fsm, object sender, object? userData) where T : class;
