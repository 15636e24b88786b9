using Game.Combat.Projectiles;
using Tests.Battle.Chapters;

namespace Tests.Battle;

public sealed class PointerTests
{
    /// <summary>Metres.</summary>
    const float Low = 1.2f;

    static readonly string[] Places = [.. ChapterTests.Levels, "Game_SA_E1_0", "Game_SA_Training", "ProvingGround", .. Enumerable.Range(1, 18).Select(static arena => $"Game_OL_{arena}")];

    /// <summary>Or he would fire over whom he points at: what only notices tanks is there for no ray.</summary>
    [GameTest, TestCaseSource(nameof(Places))]
    public void Nothing_that_one_does_not_see_catches_the_pointer(string place)
    {
        Scene.Load(place);
        Frames(5);
        var zones = from zone in Scene.Active.FindAllBelow<Collider>()
                    where zone.IsTrigger && zone.Object.Layer == Layer.Default && zone.Bounds.Size.Y > Low && zone.Object.Find<ExplosionObject>() == null
                    select zone.Object.Name;
        Assert.That(zones, Is.Empty);
    }
}
