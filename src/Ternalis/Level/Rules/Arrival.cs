namespace Ternalis;

public enum Arrival
{
    Stays, // it takes a slot, and others stay free
    Clears, // it completes a group, or disappears by itself
    FillsRow, // it takes the last slot
}
