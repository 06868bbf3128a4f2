namespace Diorama.Scenes;

// The tree that a node belongs to: the 3D world, the UI, or the system layer, which continues during a suspension.
internal enum Realm : byte { World, Ui, System }
