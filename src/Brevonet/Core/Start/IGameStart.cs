using Diorama.Scenes;

namespace Brevonet;

/// <summary>What a game adds to <see cref="GameStartEntry"/>: it derives from this class and puts it on the same node, before the entry.</summary>
public abstract class IGameStart : Component
{
    /// <summary>Set before anything else is called.</summary>
    public GameStartEntry Entry { get; internal set; } = null!;

    /// <summary>Fetches what the game lacks, and ends with <see cref="LoadingUIShow"/>.</summary>
    public abstract void InitPatchManager();

    /// <summary>Goes on to loading the tables.</summary>
    public void LoadingUIShow() => Entry.LoadTables();

    /// <summary>Call it when the tables have been read.</summary>
    public void InitConfigOver() => Entry.Begin();

    /// <summary>Reads the tables, and ends with <see cref="InitConfigOver"/>.</summary>
    public abstract void InitConfig(ResourcesInfo config);

    public abstract void StartGame();

    public virtual void MnieGameProjectSetting() { }

    public virtual void RegisterProcedure() { }

    public virtual void RegisterLogicCtr() { }

    public virtual void SetLayerCollisionMatrix() { }
}
