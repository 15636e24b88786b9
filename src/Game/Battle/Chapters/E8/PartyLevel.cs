using Game.Battlefield.Scenery;
using Game.Combat.Equipment;

namespace Game.Battle.Chapters.E8;

/// <summary>A level of this chapter: all guests wear paper hats, and a ribbon leads from the player to the cake if there is one.</summary>
public abstract class PartyLevel : LevelScene
{
    protected override Daylight Sky => Weather.Candlelight();
    protected override float Strength => 1.21f;

    /// <summary>Whether a ribbon leads to the cake.</summary>
    protected virtual bool HasRibbon => Ground.CellsOf(BirthdayTable.Cake).Any();

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        foreach (var (guest, number) in scene.Find(Enemies)!.FindAllBelow<TankPropertySetter>(inactive: true).Select(static (guest, number) => (guest.Object, number)))
            guest.Add(new PaperHat { Number = number });
        if (HasRibbon)
            scene.Add(Ribbon.Build(Middle('@'), Middle(BirthdayTable.Cake), edge: -Ground.Size.X / 2));
    }
}
