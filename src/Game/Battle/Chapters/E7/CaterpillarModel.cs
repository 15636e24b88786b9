namespace Game.Battle.Chapters.E7;

/// <summary>What goes into a hole here comes out of another one: a caterpillar has just found that out. It looks over at its own tail, and whoever begins stands between the two.</summary>
sealed class CaterpillarModel : Model
{
    /// <summary>Where it looks out, and where its tail does, in metres.</summary>
    public static readonly Vector3 Head = new(11, 0, 1.9f), Tail = new(-6.6f, 0, 0.5f);

    static readonly Paint Light = new(0x9BE03C, 0.25f), Dark = new(0x3FAE49, 0.25f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Black = new(0x28222C, 0.6f), Pink = new(0xFF7FB0, 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        DrawTail(pen.At(Tail));
        var hole = pen.At(Head);
        HoleModel.Draw(hole, 4);
        hole.In(Dark).Egg(new(0.3f, 0.2f, 0.5f), new(3.4f, 1.6f, 3.2f), segments: 28);
        foreach (var side in new[] { -1, 1 })
            hole.In(Dark).Egg(new(2.2f * side, 0.5f, -3.4f), new(0.75f, 0.6f, 0.95f), segments: 24);
        DrawHead(hole.At(Towards(new(-0.45f, 0.85f, -0.3f)) * Matrix4x4.CreateTranslation(-0.5f, 1.6f, 0.2f)).At(default, scale: 1.7f));
    }

    /// <summary>Turns z to a place above, and keeps y ahead.</summary>
    static Matrix4x4 Towards(Vector3 look)
    {
        var z = Vector3.Normalize(look);
        var x = Vector3.Normalize(Vector3.Cross(Vector3.UnitZ, z));
        var y = Vector3.Cross(z, x);
        return new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1);
    }

    static void DrawTail(Pen pen)
    {
        HoleModel.Draw(pen, 2);
        Vector3[] way = [new(0, 0.1f, 0), new(-0.5f, 1.3f, -0.2f), new(-1.4f, 2.2f, -0.5f), new(-2.4f, 2.8f, -0.7f), new(-3.3f, 3.2f, -0.5f)];
        for (var i = 0; i < way.Length; i++)
            pen.In(i % 2 == 0 ? Dark : Light).Ball(way[i], 1.6f - 0.22f * i, segments: 22);
        pen.In(Pink).Ball(new(-3.9f, 3.6f, -0.1f), 0.6f, segments: 18);
    }

    /// <summary>It looks along z, and is startled.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Light).Egg(default, new(2, 1.85f, 1.8f), segments: 40);
        pen.In(Black).Ball(new(0, -0.85f, 1.42f), 0.45f, segments: 20);
        pen.In(Pink).Ball(new(0, -1.02f, 1.56f), 0.29f, segments: 14);
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * 0.76f, 0.42f, 1.3f);
            eye.In(White).Ball(default, 0.74f, segments: 28);
            eye.Along(default, new(0.4f, -0.1f, 1)).In(Black).Dome(default, 0.77f, latitude: 50, segments: 28);
            eye.In(White).Ball(new(0.1f, 0.28f, 0.68f), 0.14f, segments: 10);
            pen.In(Pink).Ball(new(side * 1.45f, -0.5f, 1.05f), 0.32f, segments: 14);
            pen.In(Dark).Taper(0.15f, 0.12f, 8, new(side * 0.6f, 1.5f, 0.4f), new(side * 0.75f, 2.1f, 0.5f), new(side * 1.1f, 2.5f, 0.6f));
            pen.In(Pink).Ball(new(side * 1.15f, 2.6f, 0.65f), 0.42f, segments: 16);
        }
    }
}
