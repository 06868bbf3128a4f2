/*
 * Checks four pools: the named pools of ObjectPoolManager, NormalPool, which lends nodes by way of
 * such a pool, SceneObjectPool, which finds nodes by name, and ReferencePool. Objects are taken,
 * returned and taken again, and the tests look at whether the same instance comes back and in what
 * state. Idle times and loading depend on the game's clock, so the calls that advance it are part
 * of each scenario.
 */
using System.Numerics;
using Diorama;
using Diorama.Scenes;

namespace Brevonet.Tests.Tools;

public sealed class PoolTests
{
    [Fact]
    public void Full_pools_drop_the_least_important_and_longest_idle_objects()
    {
        using var game = new TestGame();
        var pool = GameFrameEntry.GetModule<ObjectPoolManager>().CreateSingleSpawnObjectPool<Toy>("toys");
        // The toys are registered ten seconds apart, so "old" has been idle longer than "young" at
        // the same priority.
        foreach (var (name, priority) in new[] { ("important", 5), ("old", 1), ("young", 1), ("locked", 0) })
        {
            pool.Register(new Toy(name, priority), spawned: false);
            App.Advance(10, 1);
        }
        pool.SetLocked("locked", true);

        // Setting the capacity releases at once. One of the four has to go: "locked" is passed
        // over despite its priority of 0, and of the two with priority 1 "old" has idled longer.
        pool.Capacity = 3;
        Assert.Equal(["important", "young", "locked"], Names());

        Assert.Equal("young", pool.Spawn("young")!.Name);
        Assert.False(pool.CanSpawn("young"));
        App.Advance(60, 1);
        // Setting the expiry releases at once too. After 60 idle seconds "important" goes in spite
        // of its priority; "young" stays because it is in use and "locked" because of its lock.
        pool.ExpireTime = 50;
        Assert.Equal(["young", "locked"], Names());

        pool.Unspawn("young");
        // Returning an object twice has no further effect: a single spawn afterwards makes it
        // unavailable again.
        pool.Unspawn("young");
        Assert.NotNull(pool.Spawn("young"));
        Assert.False(pool.CanSpawn("young"));
        Assert.StartsWith("Can not find target in object pool 'Brevonet.Tests.Tools.PoolTests+Toy.toys'.", Assert.Throws<BrevonetException>(() => pool.Unspawn("foreign")).Message);

        IEnumerable<string> Names() => pool.GetAllObjectInfos().Select(info => info.Name);
    }

    [Fact]
    public void Pools_may_come_and_go_while_they_are_emptied()
    {
        using var game = new TestGame();
        var manager = GameFrameEntry.GetModule<ObjectPoolManager>();
        var first = manager.CreateSingleSpawnObjectPool<Toy>("first", expireTime: 1e12f);
        // The release callback adds a pool while the manager is going through its pools, which
        // would break a plain enumeration of them. The huge expiry time keeps age from releasing
        // the toy earlier.
        first.Register(new Toy("one", 0) { Released = () => manager.CreateMultiSpawnObjectPool(typeof(Toy), "second") }, spawned: false);
        first.Release();
        Assert.Equal(1, first.Count);

        manager.ReleaseAllUnused();

        Assert.Equal((0, true), (first.Count, manager.HasObjectPool<Toy>("second")));
        Assert.Equal("Object type 'System.String' is invalid.", Assert.Throws<BrevonetException>(() => manager.CreateSingleSpawnObjectPool(typeof(string))).Message);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nodes_are_used_again_in_their_former_place(bool keepsTemplates)
    {
        using var game = new TestGame(("prefabs/coin.xml", "<node/>"));
        TestGame.StartResources();
        var (place, got) = (new Node("place"), new List<Node>());
        var pool = new NormalPool();
        pool.CreateObjectPool("coins", 10, 60, new Node("idle"), keepsTemplates);

        pool.Spawn("prefabs/coin", got.Add);
        // The first node has to be loaded, so it arrives later. The second request is served from
        // the pool before Spawn returns, which is why no time passes before got[1] is read.
        TestGame.Advance(0.2);
        got[0].SetParent(place);
        pool.UnSpawn(got[0]);
        Assert.False(got[0].IsActiveInTree);
        pool.Spawn("prefabs/coin", got.Add);

        Assert.Same(got[0], got[1]);
        // The node returns to the parent it had when it was given back, not to the "idle" node.
        Assert.Equal((place, true), (got[1].Parent, got[1].IsActiveInTree));
        pool.UnSpawn(got[0]);
        // The node dies while it lies in the pool, so the next request must get a living one.
        got[0].Destroy();
        pool.Spawn("prefabs/coin", got.Add);
        TestGame.Advance(0.2);
        Assert.True(got[2].IsAlive);
        // got[2] is still handed out here, and destroying the pool destroys it as well.
        pool.DestroyObjectPool();
        Assert.False(got[2].IsAlive);
    }

    [Fact]
    public void Nodes_that_died_while_they_were_handed_out_take_no_place()
    {
        using var game = new TestGame(("prefabs/coin.xml", "<node/>"));
        TestGame.StartResources();
        var pool = new NormalPool();
        pool.CreateObjectPool("coins", 1, 60, null);
        var got = new List<Node>();
        for (var i = 0; i < 3; i++)
            pool.Spawn("prefabs/coin", got.Add);
        Assert.True(App.AdvanceUntil(() => got.Count == 3));
        got[0].Destroy();
        got[1].Destroy();
        pool.UnSpawn(got[2]);

        var nodes = GameFrameEntry.GetModule<ObjectPoolManager>().GetObjectPool<NormalObject>("coins")!;
        // The pool has room for one. The two dead nodes have to go first, or the living one would
        // be dropped to meet the capacity.
        nodes.Release();
        // A dead node that is returned late must neither throw nor take up a place.
        pool.UnSpawn(got[0]);
        Assert.Equal((1, true), (nodes.Count, got[2].IsAlive));
    }

    [Fact]
    public void Scene_objects_are_known_by_their_names()
    {
        using var game = new TestGame(("toys/coin.xml", "<node turn=\"0 0 90\"/>"));
        var pool = SceneObjectPool.GetInstance;
        var coin = pool.GetObj("coin", 1, 2, 3, "toys/");
        // The layout turns the coin by 90 degrees, but GetObj hands it out unturned.
        Assert.Equal(Quaternion.Identity, coin.Rotation);
        pool.RecycleObj(coin);

        Assert.Same(coin, pool.GetObj("coin", 4, 5, 6, "toys/"));
        Assert.Equal((true, 5f), (coin.Active, coin.Position.Y));
        // The coin is in use again, so the same name now yields another node.
        Assert.NotSame(coin, pool.GetObj("coin", 0, 0, 0, "toys/"));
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
        // Acquire ran twice and Release once, on a single instance that is in use again; the
        // numbers mirror this.
        Assert.Equal(new ReferencePoolInfo(typeof(Note), 0, 1, 2, 1, 1, 0), Assert.Single(ReferencePool.GetAllReferencePoolInfos()));
    }

    /// <summary>
    /// The name also serves as the target, so Unspawn and SetLocked can be given the same text as
    /// Spawn.
    /// </summary>
    private sealed class Toy(string name, int priority) : ObjectBase(name, name, priority: priority)
    {
        public Action? Released { get; init; }

        protected override void Release() => Released?.Invoke();
    }

    private sealed class Note : IReference
    {
        public string Text { get; set; } = "";

        public void Clear() => Text = "";
    }
}
