/*
 * Sets the sky and light strength for the levels derived from it, and once the base has furnished
 * the scene, hangs a numbered hat on each tank below Enemies.
 */
using Game.Battlefield.Scenery;
using Game.Combat.Equipment;

namespace Game.Battle.Chapters.E8;

/// <summary>A level of this chapter: all guests wear paper hats.</summary>
public abstract class PartyLevel : LevelScene
{
    protected override Daylight Sky => Weather.Candlelight();
    protected override float Strength => 1.21f;

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // Inactive guests are searched too, so they also get a hat and count in the numbering.
        foreach (var (guest, number) in scene.Find(Enemies)!.FindAllBelow<TankPropertySetter>(inactive: true).Select(static (guest, number) => (guest.Object, number)))
            guest.Add(new PaperHat { Number = number });
    }
}
