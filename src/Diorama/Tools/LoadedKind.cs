/*
 * Names the kinds of object that a LoadedObject can describe.
 */
namespace Diorama.Tools;

public enum LoadedKind { Texture, Model, Material, Shader, Animation, Sound, Font, Text, Layout, Node, Component }
