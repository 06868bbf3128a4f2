namespace Ternalis;

/// <summary>Moments that can trigger offers. Each is sent as a message of the same name.</summary>
public enum PopMomentType
{
    /// <summary>A prop or the lives have run out. The argument is the prop.</summary>
    Prop_Less,

    /// <summary>An ad break was shown.</summary>
    AD_Remove,

    /// <summary>The home screen has opened.</summary>
    Gift_Timer,

    /// <summary>The player has quit a level.</summary>
    BackHome_Active,

    BackHome_UnActive,

    /// <summary>An offer was declined. The argument is its prop.</summary>
    VideoGift,

    /// <summary>A level was won.</summary>
    Balance,

    AttachGift,
}
