using Diorama.Scenes;

namespace Brevonet;

/// <summary>The game's part of <see cref="GameStartEntry"/>. Derive from it and add it to the same node before the entry.</summary>
public abstract class IGameStart : Component
{
    /// <summary>Set before any method is called.</summary>
    public GameStartEntry Entry { get; internal set; } = null!;

    /// <summary>Downloads missing files. Must end with <see cref="LoadingUIShow"/>.</summary>
    public abstract void InitPatchManager();

    /// <summary>Continues with loading the tables.</summary>
    public void LoadingUIShow() => Entry.LoadTables();

    /// <summary>Must be called when the tables have been read.</summary>
    public void InitConfigOver() => Entry.Begin();

    /// <summary>Reads the tables. Must end with <see cref="InitConfigOver"/>.</summary>
    public abstract void InitConfig(ResourcesInfo config);

    public abstract void StartGame();

    public virtual void MnieGameProjectSetting() { }

    public virtual void RegisterProcedure() { }

    public virtual void RegisterLogicCtr() { }

    public virtual void SetLayerCollisionMatrix() { }
}
