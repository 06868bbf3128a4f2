using Diorama.Storage;

namespace CommonGameModule.Debugger;

/// <summary>A switch that stays as the tester left it. It is on until he touches it.</summary>
internal sealed class StoredSwitch(string key)
{
    private bool _stored = true;

    public bool On { get; set; } = true;

    public void Load() => On = _stored = Prefs.Get(key, 1) == 1;

    /// <summary>Writes a change.</summary>
    public void Store()
    {
        if (On == _stored)
            return;
        _stored = On;
        Prefs.Set(key, On ? 1 : 0);
    }
}
