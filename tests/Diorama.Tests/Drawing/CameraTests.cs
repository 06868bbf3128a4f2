/*
 * Checks the way between places in the world and pixels of the view, for perspective and flat
 * cameras. The first two tests go through a Camera on a node and need a session for it; the last
 * uses a bare Viewpoint and compares its GPU matrix with its own ToWorld. Pixels count from the
 * bottom left, with y upwards, and a third coordinate holds the depth.
 */
using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;
using Testing;
using static Diorama.Tests.Vectors;

namespace Diorama.Tests.Drawing;

public class CameraTests
{
    // The view is 540 × 960, so its centre is (270, 480).
    [Theory]
    [InlineData(0, 0, 10, 270, 480)]
    [InlineData(0, 10, 10, 270, 960)]
    [InlineData(5.625, 0, 10, 540, 480)]
    [InlineData(0, -5, 20, 270, 360)]
    public void A_place_and_its_pixel_lead_to_each_other(float x, float y, float z, float pixelX, float pixelY)
    {
        using var session = Headless.Start();
        var camera = new Node("camera").Add(new Camera { FieldOfView = 90 });
        // Away from the origin, so that a projection that forgets the camera's place fails.
        camera.Node.Position = new Vector3(3, 4, 5);
        var place = camera.Node.Position + new Vector3(x, y, z);

        var screen = camera.ToScreen(place);

        // At 90 degrees half the view is as high as the depth, so 480 pixels stand for 10 units at
        // depth 10. Thus 5.625 to the right gives 270 + 270 = 540, and -5 at depth 20 gives 480 -
        // 120 = 360.
        Assert.Equal(pixelX, screen.X, tolerance: 0.01f);
        Assert.Equal(pixelY, screen.Y, tolerance: 0.01f);
        Assert.Equal(z, screen.Z, tolerance: 0.001f);
        AssertNear(place, camera.ToWorld(screen));
        var ray = camera.RayAt(new Vector2(screen.X, screen.Y));
        // Holds wherever on the ray its origin lies.
        AssertNear(Vector3.Normalize(place - ray.Origin), ray.Direction);
    }

    [Fact]
    public void A_tap_finds_the_board_below_a_camera_that_looks_down()
    {
        using var session = Headless.Start();
        var camera = new Node("camera").Add(new Camera { IsFlat = true, HalfHeight = 10 });
        camera.Node.Position = new Vector3(0, 50, 0);
        camera.Node.Angles = new Vector3(90, 0, 0);
        var board = new Plane(Vector3.UnitY, 0);

        var hit = camera.OnPlane(new Vector2(270, 960), board);

        // The pixel is the middle of the upper edge, 10 above the centre at this HalfHeight.
        // Looking down, the camera's up is +z.
        Assert.NotNull(hit);
        AssertNear(new Vector3(0, 0, 10), hit.Value);
        camera.Node.Angles = new Vector3(-90, 0, 0);
        // Looking up, the camera has the board behind it, and a hit behind it doesn't count.
        Assert.Null(camera.OnPlane(new Vector2(270, 480), board));
    }

    [Fact]
    public void The_GPU_draws_points_where_the_camera_sees_them()
    {
        var eye = new Viewpoint(new Vector3(0, 30, -5), Quaternion.CreateFromYawPitchRoll(0.3f, 1, 0), false, 0.4f, 1, 100, new Vector2(540, 960));
        foreach (var pixel in new[] { new Vector3(270, 480, 20), new Vector3(500, 100, 50), new Vector3(10, 900, 2) })
        {
            var drawn = Vector4.Transform(new Vector4(eye.ToWorld(pixel), 1), eye.ToGpu());
            // The GPU's range from -1 to 1 is mapped back to 540 × 960 pixels: x = 500 must come
            // out as 0.852, and (0.852 + 1) × 270 = 500.
            Assert.Equal(pixel.X, (drawn.X / drawn.W + 1) * 270, tolerance: 0.05f);
            Assert.Equal(pixel.Y, (drawn.Y / drawn.W + 1) * 480, tolerance: 0.05f);
            Assert.InRange(drawn.Z / drawn.W, -1, 1);
        }
    }
}
