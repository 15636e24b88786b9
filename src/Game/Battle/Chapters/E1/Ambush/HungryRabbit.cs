/*
 * Sets up the plush rabbit of HungryRabbitModel as a living belonging, and gives her a size and
 * one blind spot off her middle.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>She has seen the <see cref="DangledCarrot"/>, too.</summary>
[Resource("Props/HungryRabbit")]
sealed class HungryRabbit : Belonging<HungryRabbitModel>
{
    protected override Vector3 Size => new(4.2f, 3, 3.4f);
    protected override SceneObject[] BlindSpots => [BlindSpot.Build(at: new(-1.6f, 3.7f), size: new(1.5f, 2.5f))];
    protected override bool IsAlive => true;
}
