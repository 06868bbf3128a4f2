namespace Ternalis;

public enum ItemState
{
    Normal, // on the board, can be picked
    Ready, // flying, in the slot row, merging, or just created
    Recycle, // in the pool
}
