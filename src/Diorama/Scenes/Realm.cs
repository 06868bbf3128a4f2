namespace Diorama.Scenes;

/// <summary>Where a node hangs: in the 3D world, below a UI layer, or below the system layer, which runs on during a suspension.</summary>
internal enum Realm : byte { World, Ui, System }
