using Diorama;

namespace Brevonet.Tests.Tools;

public sealed class PoolTests
{
    [Fact]
    public void A_full_pool_drops_what_matters_least_and_was_idle_longest()
    {
        using var game = new TestGame();
        var pool = GameFrameEntry.GetModule<ObjectPoolManager>().CreateSingleSpawnObjectPool<Toy>("toys");
        foreach (var (name, priority) in new[] { ("important", 5), ("old", 1), ("young", 1), ("locked", 0) })
        {
            pool.Register(new Toy(name, priority), spawned: false);
            App.Advance(10, 1);
        }
        pool.SetLocked("locked", true);

        pool.Capacity = 3;
        Assert.Equal(["important", "young", "locked"], Names());

        Assert.Equal("young", pool.Spawn("young")!.Name);
        Assert.False(pool.CanSpawn("young"));
        App.Advance(60, 1);
        pool.ExpireTime = 50;
        Assert.Equal(["young", "locked"], Names());

        pool.Unspawn("young");
        Assert.True(pool.CanSpawn("young"));
        Assert.StartsWith("Can not find target in object pool 'Brevonet.Tests.Tools.PoolTests+Toy.toys'.", Assert.Throws<BrevonetException>(() => pool.Unspawn("foreign")).Message);

        IEnumerable<string> Names() => pool.GetAllObjectInfos().Select(info => info.Name);
    }

    [Fact]
    public void References_are_used_again_and_counted()
    {
        using var game = new TestGame();
        var first = ReferencePool.Acquire<Note>();
        first.Text = "used";
        ReferencePool.Release(first);
        Assert.Same(first, ReferencePool.Acquire<Note>());

        Assert.Equal("", first.Text);
        Assert.Equal(new ReferencePoolInfo(typeof(Note), 0, 1, 2, 1, 1, 0), Assert.Single(ReferencePool.GetAllReferencePoolInfos()));
    }

    private sealed class Toy(string name, int priority) : ObjectBase(name, name, priority: priority)
    {
        protected override void Release() { }
    }

    private sealed class Note : IReference
    {
        public string Text { get; set; } = "";

        public void Clear() => Text = "";
    }
}
