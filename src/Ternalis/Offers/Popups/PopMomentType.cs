namespace Ternalis;

/// <summary>Moments that can trigger offers. Each is sent as a message of the same name.</summary>
public enum PopMomentType
{
    Prop_Less, // a prop or the lives have run out; the argument is the prop
    AD_Remove, // an ad break was shown
    Gift_Timer, // the home screen has opened
    BackHome_Active, // the player has quit a level
    BackHome_UnActive,
    VideoGift, // an offer was declined; the argument is its prop
    Balance, // a level was won
    AttachGift,
}
