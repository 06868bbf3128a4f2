namespace Ternalis;

/// <summary>A kind of toy on a level's board, in groups of three. The player has to clear the wanted ones.</summary>
public readonly record struct LevelToy(int Id, int Groups, int Wanted)
{
    public string Name => ConfigMgr.Instance.dicIndentPrefabSize[Id].name; // of the model
}
