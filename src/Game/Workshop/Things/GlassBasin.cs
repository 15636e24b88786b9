namespace Game.Workshop.Things;

/// <summary>The glass round the water of a map. It has none below it: nobody sees the ground, and a second layer over all of the water costs more than the water.</summary>
static class GlassBasin
{
    /// <summary>Metres: how thick the glass is, and how far it stands out of the water.</summary>
    const float Thickness = 0.12f, Above = 0.35f;

    static readonly Color Glass = Color.Hex(0xBFE6EA, 0.22f);

    /// <param name="ground">The middle of its ground.</param>
    /// <param name="room">Metres, with the water up to its surface.</param>
    public static SceneObject Build(Vector3 ground, Vector3 room)
    {
        Pen panes = new(detail: 1), rim = new(detail: 1);
        (panes, rim) = (panes.In(0xFFFFFF, 0.6f), rim.In(0xE9F7F6, 0.6f));
        var height = room.Y + Above;
        foreach (var side in new[] { -1, 1 })
        {
            var (x, z) = (side * (room.X + Thickness) / 2, side * (room.Z + Thickness) / 2);
            panes.Box(x, height / 2, 0, Thickness, height, room.Z, 0);
            panes.Box(0, height / 2, z, room.X, height, Thickness, 0);
            rim.Box(x, height, 0, Thickness + 0.06f, 0.1f, room.Z + 2 * Thickness, 0.03f);
            rim.Box(0, height, z, room.X + 2 * Thickness, 0.1f, Thickness + 0.06f, 0.03f);
            rim.Box(x, height / 2, z, Thickness + 0.02f, height, Thickness + 0.02f, 0.02f);
            rim.Box(x, height / 2, -z, Thickness + 0.02f, height, Thickness + 0.02f, 0.02f);
        }
        return new("basin", at: ground)
        {
            new BoxCollider { Size = new(room.X, 1, room.Z), Center = new(0, -0.5f, 0) },
            new("panes") { new ModelView { Shape = panes.ToMesh(), Color = Glass, CastsShadow = false } },
            new("rim") { new ModelView { Shape = rim.ToMesh(), CastsShadow = false } },
        };
    }
}
