using Diorama.Scenes;

namespace Brevonet;

/// <summary>The game's part of <see cref="GameStartEntry"/>. Derive from it and add it to the same node before the entry.</summary>
public abstract class IGameStart : Component
{
    public GameStartEntry Entry { get; internal set; } = null!; // set before any method is called

    /// <summary>Downloads missing files. Must end with <see cref="LoadingUIShow"/>.</summary>
    public abstract void InitPatchManager();

    public void LoadingUIShow() => Entry.LoadTables();

    public void InitConfigOver() => Entry.Begin();

    /// <summary>Reads the tables. Must end with <see cref="InitConfigOver"/>.</summary>
    public abstract void InitConfig(ResourcesInfo config);

    public abstract void StartGame();

    public virtual void MnieGameProjectSetting() { }

    public virtual void RegisterProcedure() { }

    public virtual void RegisterLogicCtr() { }

    public virtual void SetLayerCollisionMatrix() { }
}
