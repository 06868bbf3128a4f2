using Brevonet;

namespace Ternalis;

/// <summary>The short way to a data model: <c>Models.Get&lt;GameModel&gt;()</c>.</summary>
public static class Models
{
    /// <summary>Before the game has started there are none.</summary>
    public static T Get<T>() where T : DataManagerBase =>
        DataManagerPool.Instance.GetModel<T>() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} yet.");
}
