namespace VyrSDK;

public enum EvaluateStyle
{
    Close,

    old, // three buttons

    // Stars. The styles differ in the number of stars that opens the store.
    new2Point4,
    new2Point5,

    new2Point51, // yes or no

    // With a reward, which the game's own procedure gives.
    new3Point4,
    new3Point5,

    new2Point1,
}
