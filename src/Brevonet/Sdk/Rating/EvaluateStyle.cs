namespace VyrSDK;

/// <summary>The form of the question for a rating.</summary>
public enum EvaluateStyle
{
    Close,

    /// <summary>Three buttons.</summary>
    old,

    // Stars. The styles differ in the number of stars that opens the store.
    new2Point4,
    new2Point5,

    /// <summary>Yes or no.</summary>
    new2Point51,

    // With a reward, which the game's own procedure gives.
    new3Point4,
    new3Point5,

    new2Point1,
}
