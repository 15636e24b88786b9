/*
 * Checks the bounds of a mesh: after Set, under a turn and a shift, and as a ModelView reports
 * them for its place and scale.
 */
namespace Tests.Drawing;

public class MeshTests
{
    [GameTest]
    public void A_view_tells_the_space_that_it_takes()
    {
        var mesh = new Mesh().Set([new() { Position = new(-1, 0, 0) }, new() { Position = new(1, 1, 0) }], []);
        Place(new("thing", at: new(5, 0, 0), scale: new(2)) { new ModelView { Shape = mesh }.As(out var view) });

        // Scale comes before place: x from -1 to 1 becomes -2 to 2, and then 3 to 7.
        Assert.That(view.Bounds, Is.EqualTo(new Bounds(new(3, 0, 0), new(7, 2, 0))));
    }

    [Test]
    public void The_bounds_follow_the_triangles_and_hold_them_when_turned()
    {
        var mesh = new Mesh().Set([new() { Position = new(1, 0, 0) }], []);
        Assert.That(mesh.Bounds.IsNone, Is.False);
        mesh.Set([new() { Position = new(-1, 0, 0) }, new() { Position = new(1, 2, 4) }], []);

        // The quarter turn lays z, 0 to 4, along x, where the shift makes it 10 to 14, and x along
        // z.
        var turned = mesh.Bounds.In(Matrix4x4.CreateFromQuaternion(Space.Turn(0, 90)) * Matrix4x4.CreateTranslation(10, 0, 0));

        Assert.That(mesh.Bounds, Is.EqualTo(new Bounds(new(-1, 0, 0), new(1, 2, 4))));
        Assert.That(Vector3.Distance(turned.Min, new(10, 0, -1)) + Vector3.Distance(turned.Max, new(14, 2, 1)), Is.LessThan(0.001));
    }
}
