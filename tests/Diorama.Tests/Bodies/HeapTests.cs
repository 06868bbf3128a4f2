/*
 * Drops heaps of convex objects into a walled tray and checks that they come to rest and do so
 * reproducibly. Pour builds the tray and the objects for both tests, and Toy makes their shapes
 * from fixed formulas. One test examines the heap in this process; the other starts PrintHeap in
 * two processes, one after the other, and compares the printed places. Pour needs a running
 * session, so Headless.Start comes first.
 */
using System.Numerics;
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Testing;

namespace Diorama.Tests.Bodies;

public sealed class HeapTests
{
    private const float Width = 21;
    private const float Depth = 28;

    [Fact]
    public void A_heap_settles_within_its_walls_and_rests_for_nothing()
    {
        using var session = Headless.Start();
        var heap = Pour(250);
        Assert.True(App.AdvanceUntil(() => heap.All(solid => solid.IsAsleep), limit: 8));
        // Half the object's size must fit between its centre and each wall. With a half size of
        // 1.5 the centre may lie at most 10.5 - 1.5 + 0.1 = 9.1 from the middle in X.
        Assert.All(heap, solid =>
        {
            var (center, size) = (solid.Bounds.Center, solid.Bounds.Size / 2);
            Assert.InRange(center.X, size.X - Width / 2 - 0.1f, Width / 2 - size.X + 0.1f);
            Assert.InRange(center.Z, size.Z - Depth / 2 - 0.1f, Depth / 2 - size.Z + 0.1f);
            Assert.True(center.Y > size.Y - 0.1f);
        });

        var places = heap.ConvertAll(solid => solid.Node.Position);
        // Works on a heap that is wholly asleep: stepping and blending it must allocate nothing,
        // and the places must afterwards be exactly equal.
        Assert.Equal(0, Memory.AllocatedBy(() =>
        {
            for (var i = 0; i < 50; i++)
            {
                Session.Current.Bodies.Step();
                Session.Current.Bodies.Blend(0.5f);
            }
        }));
        Assert.Equal(places, heap.ConvertAll(solid => solid.Node.Position));
    }

    // The order in which the simulation handles bodies must not depend on the process.
    [Fact]
    public void The_same_game_falls_the_same_way_in_every_run()
    {
        var first = Heap();
        // Guards against two runs that agree only because both printed nothing or stopped early.
        Assert.Equal(60, first.Length);
        Assert.Equal(first, Heap());

        static string[] Heap()
        {
            using var process = new SecondProcess(PrintHeap);
            return process.Output.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        }
    }

    private static void PrintHeap(string _)
    {
        using var session = Headless.Start();
        var heap = Pour(60);
        App.Advance(2);
        // Removes an object in the middle of the run, so the effect of a removal on the order of
        // bodies is covered too. Its last place is still printed, which keeps the count at 60.
        heap[30].Node.Destroy();
        App.Advance(2);
        foreach (var solid in heap)
            Console.WriteLine(solid.Node.Position);
    }

    // Drops many round, long and flat objects above a tray.
    private static List<Solid> Pour(int count)
    {
        Physics.Gravity = new Vector3(0, -20, 0);
        Wall.Build(new Vector3(0, -1, 0), new Vector3(50, 2, 50));
        foreach (var side in (int[])[-1, 1])
        {
            // The walls are 2 thick and stand 1 further out than half the width, so their inner
            // faces lie at exactly -10.5 and 10.5.
            Wall.Build(new Vector3(side * (Width / 2 + 1), 20, 0), new Vector3(2, 60, 50));
            Wall.Build(new Vector3(0, 20, side * (Depth / 2 + 1)), new Vector3(50, 60, 2));
        }
        Model[] models = [Toy(new Vector3(1.5f)), Toy(new Vector3(1.5f, 0.7f, 0.8f)), Toy(new Vector3(1.4f, 0.3f, 1.5f))];
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            // Fills layers of 5 by 7 places, 4 apart, using whole-number division. Object 36 is in
            // the second layer: x = 1 * 4 - 8 = -4, y = 3 + 1 * 4 = 7, z = 0 * 4 - 12 = -12.
            var place = new Vector3(i % 5 * 4 - 8, 3 + i / 35 * 4, i / 5 % 7 * 4 - 12);
            var node = new Node("toy") { Position = place, Angles = new Vector3(i * 50, i * 20, i * 70) };
            return node.Add(new Solid { Forms = [new Form.Hull(models[i % models.Length])] });
        })];
    }

    private static Model Toy(Vector3 radius)
    {
        // Sines scatter the points without a random generator, so every process gets the same
        // shape. Normalizing puts them on a sphere, which the radius then stretches.
        var points = Enumerable.Range(0, 200).Select(i => new Vector3(MathF.Sin(i * 3), MathF.Sin(i * 5 + 1), MathF.Sin(i * 7 + 2)));
        return new Model("toy", [.. points.Select(point => new ModelVertex(Vector3.Normalize(point) * radius, default, default, default))], [0, 1, 2]);
    }
}
