/*
 * States of the TransitionAnima cover, named from the game's side: Show uncovers the game, Hide
 * covers it, and None means that no change was requested yet.
 */
namespace Brevonet;

public enum TransitionAnimaType
{
    None,
    Show,
    Hide,
}
