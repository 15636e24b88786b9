using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>What goes into a hole here comes out of another one: a caterpillar has just found that out. It laughs over at its own tail, and whoever begins stands between the two.</summary>
sealed class CaterpillarModel : Model
{
    /// <summary>Where it looks out, and where its tail does, in metres.</summary>
    public static readonly Vector3 Head = new(11, 0, 1.9f), Tail = new(-6.6f, 0, 0.5f);

    /// <summary>The holes lie on the <see cref="CaterpillarTunnelModel"/>, which ends in them.</summary>
    static readonly Vector3 Above = new(0, 0.05f, 0);

    static readonly Paint Light = new(0xA8E83C, 0.25f), Dark = new(0x36A848, 0.25f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Black = new(0x28222C, 0.6f), Pink = new(0xFF7FB0, 0.3f), Spot = new(0xFFF08A, 0.2f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        var tail = pen.At(Tail + Above);
        HoleModel.Draw(tail, 2.3f);
        DrawRings(tail, (new(0.1f, 0.2f, -0.3f), 1.75f), (new(-1.3f, 1.1f, -1.3f), 1.7f), (new(-2.8f, 1.7f, -1.8f), 1.6f), (new(-4.1f, 2.3f, -1.4f), 1.4f), (new(-4.9f, 3, -0.3f), 1.2f), (new(-4.7f, 3.7f, 0.7f), 0.95f));
        tail.In(Pink).Ball(new(-4.1f, 4.2f, 1.4f), 0.6f, segments: 18);

        var hole = pen.At(Head + Above);
        HoleModel.Draw(hole, 4);
        DrawRings(hole, (new(-0.1f, 0.3f, -2.6f), 2.15f), (new(-0.2f, 1.1f, -1.2f), 2.4f));
        DrawHead(hole.At(Towards(new(-0.45f, 0.85f, -0.3f)) * Matrix4x4.CreateTranslation(-0.4f, 2, 1.2f)).At(default, scale: 1.55f));
    }

    /// <summary>Each has a spot on its back, and two feet.</summary>
    static void DrawRings(Pen pen, params (Vector3 Place, float Radius)[] rings)
    {
        for (var i = 0; i < rings.Length; i++)
        {
            var (place, radius) = rings[i];
            var along = (rings[Math.Min(i + 1, rings.Length - 1)].Place - rings[Math.Max(i - 1, 0)].Place).Normalised();
            var back = (Vector3.UnitY - along * along.Y).Normalised();
            var aside = Vector3.Cross(along, back);
            pen.Along(place, along).In(i % 2 == 0 ? Light : Dark).Egg(default, new Vector3(1, 0.74f, 1) * radius, segments: 22);
            pen.Along(place + back * radius, back).In(Spot).Egg(default, new Vector3(0.27f, 0.08f, 0.27f) * radius, segments: 22);
            foreach (var side in new[] { -1, 1 })
                pen.In(Pink).Ball(place + (aside * side + 0.1f * back) * radius, 0.14f + 0.14f * radius, segments: 18);
        }
    }

    /// <summary>Turns z to a place above, and keeps y ahead.</summary>
    static Matrix4x4 Towards(Vector3 look)
    {
        var z = Vector3.Normalize(look);
        var x = Vector3.Normalize(Vector3.Cross(Vector3.UnitZ, z));
        var y = Vector3.Cross(z, x);
        return new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        var half = new Vector3(2, 1.85f, 1.8f);
        pen.In(Light).Egg(default, half, segments: 40);
        pen.Laugh(half, half: 1, height: -0.55f, deep: 0.8f);
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * 0.76f, 0.42f, 1.3f);
            eye.In(White).Ball(default, 0.74f, segments: 28);
            eye.Along(default, new(0.4f, -0.1f, 1)).In(Black).Dome(default, 0.77f, latitude: 50, segments: 28);
            eye.In(White).Ball(new(0.1f, 0.28f, 0.68f), 0.14f, segments: 10);
            pen.In(Pink).Ball(new(side * 1.45f, -0.5f, 1.05f), 0.32f, segments: 14);
            pen.In(Dark).Taper(0.15f, 0.12f, 8, new(side * 0.6f, 1.5f, 0.4f), new(side * 0.75f, 1.95f, 0.5f), new(side * 1.05f, 2.25f, 0.6f));
            pen.In(Pink).Ball(new(side * 1.1f, 2.35f, 0.65f), 0.42f, segments: 16);
        }
    }
}
