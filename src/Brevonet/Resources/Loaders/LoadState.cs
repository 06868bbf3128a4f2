/*
 * Names the stages of a ResLoader, whose isComplete accepts both State_Error and State_Complete.
 */
namespace Brevonet;

public enum LoadState { State_None, State_Loading, State_Error, State_Complete }
