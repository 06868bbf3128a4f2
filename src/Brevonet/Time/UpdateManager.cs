using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>
/// Calls plain objects once a frame or once a physics step, and owns routines that outlive what started them.
/// What is added is first called in the next frame; what is removed is called for the last time in this one.
/// </summary>
public sealed class UpdateManager : Component
{
    private const string ObjectName = "UpdateManager";

    private static readonly PerSession<UpdateManager?> Manager = new(() => null);

    private readonly Dictionary<int, UpdateHandle> _handles = [];
    private readonly List<UpdateHandle> _forced = [];
    private readonly List<UpdateHandle> _everyFrame = [];
    private readonly List<UpdateHandle> _everyStep = [];
    private readonly List<int> _removedIds = [];
    private readonly List<UpdateHandle> _removed = [];
    private int _lastId;

    public delegate void UpdateHandle();

    public static UpdateManager Instance
    {
        get
        {
            if (Manager.Value.OrNull() is { } manager)
                return manager;

            var node = Stage.Find(ObjectName, inactive: true) ?? new Node(ObjectName, Stage.Lasting);
            return Manager.Value = node.Get<UpdateManager>() ?? node.Add(new UpdateManager());
        }
    }

    /// <summary>Nothing is called or removed meanwhile.</summary>
    public bool isPause { get; set; }

    /// <returns>An id from 1, for <see cref="RemoveHandleById"/>.</returns>
    public int AddHandle(UpdateHandle handle) => Add(_everyFrame, handle);

    /// <summary>Called before all those of <see cref="AddHandle"/>.</summary>
    public int AddForceHandle(UpdateHandle handle) => Add(_forced, handle);

    public int AddFixedHandle(UpdateHandle handle) => Add(_everyStep, handle);

    public void RemoveHandle(UpdateHandle handle)
    {
        if (!_removed.Contains(handle))
            _removed.Add(handle);
    }

    public void RemoveHandleById(int id)
    {
        if (!_removedIds.Contains(id))
            _removedIds.Add(id);
    }

    protected override void OnFrame(float delta)
    {
        if (isPause)
            return;

        foreach (var id in _removedIds)
            if (_handles.Remove(id, out var handle))
                RemoveFromLists(handle);
        _removedIds.Clear();

        foreach (var handle in _removed)
        {
            RemoveFromLists(handle);
            foreach (var (id, other) in _handles)
            {
                if (other != handle)
                    continue;
                _handles.Remove(id);
                break;
            }
        }
        _removed.Clear();

        Call(_forced);
        Call(_everyFrame);
    }

    protected override void OnFixedStep()
    {
        if (!isPause)
            Call(_everyStep);
    }

    private static void Call(List<UpdateHandle> handles)
    {
        var count = handles.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                handles[i]();
            }
            catch (Exception error)
            {
                Log.Error(error, "update");
            }
        }
    }

    private int Add(List<UpdateHandle> list, UpdateHandle handle)
    {
        list.Add(handle);
        do
            _lastId = _lastId == int.MaxValue ? 1 : _lastId + 1;
        while (!_handles.TryAdd(_lastId, handle));
        return _lastId;
    }

    private void RemoveFromLists(UpdateHandle handle)
    {
        if (!_everyFrame.Remove(handle))
            _forced.Remove(handle);
        _everyStep.Remove(handle);
    }
}
