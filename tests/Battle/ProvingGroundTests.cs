namespace Tests.Battle;

public sealed class ProvingGroundTests
{
    [GameTest]
    public void Nobody_begins_inside_a_wall()
    {
        Scene.Load("ProvingGround");
        Frames(2);
        var walls = new List<Collider>();
        var starts = Scene.Active.FindNamed("starts")!.Children;
        foreach (var start in starts)
        {
            World.FindInBox(start.Position + new Vector3(0, 0.7f, 0), new(1.9f, 0.8f, 1.9f), Quaternion.Identity, walls, Layer.Default, triggers: false);
            Assert.That(walls, Is.Empty, $"{start.Position}");
        }
        Assert.That(starts.Count, Is.GreaterThan(6));
    }
}
