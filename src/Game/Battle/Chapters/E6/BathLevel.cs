/*
 * Gives the bathroom levels their light and a way to flood the floor. Water only builds and
 * returns the object; the level that calls it has to add it, and keeps the basin to turn it.
 */
using Game.Battlefield.Scenery;
using Game.Combat.Surroundings;
using Game.Devices.Tides;

namespace Game.Battle.Chapters.E6;

/// <summary>A level on the floor of the bathroom.</summary>
public abstract class BathLevel : LevelScene
{
    protected override Daylight Sky => Bathroom.Evening();
    protected override float Strength => 1.17f;

    /// <summary>Water over the whole floor.</summary>
    /// <param name="isFull">See <see cref="Basin"/>, as for all that follow.</param>
    private protected SceneObject Water(bool isFull, float change, float stay, out Basin basin)
    {
        // Leaves out the wild edge on both sides, hence twice.
        var size = Ground.Size - new Vector2(2 * BattleMap.WildEdge * BattleMap.CellSize);
        // Basin moves this whole object up and down, so the trigger, whose top is at its origin,
        // follows the surface. The sheet must be made before the Basin that takes it.
        return new("bath", layer: Layer.Water, tag: "Water")
        {
            new BoxCollider { Size = new(size.X, 2, size.Y), Center = new(0, -1, 0), IsTrigger = true },
            new GrowingWaterSurface(),
            new Current { Size = size },
            new("surface")
            {
                new Water
                {
                    Shape = Engine.Drawing.Water.Sheet(size, static _ => Basin.Full, grain: 12), Shallow = Color.Hex(0x4CD8F4),
                    Deep = Color.Hex(0x1490E4), Clearness = 0.65f, IsCalm = true,
                }.As(out var sheet),
            },
            new Basin { Sheet = sheet, IsFull = isFull, Change = change, Stay = stay }.As(out basin),
        };
    }
}
