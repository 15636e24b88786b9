/*
 * Builds the crown from simple solids round the upright axis; Draw only hands its pen to the
 * static DrawOn, so another model can draw the same crown with its own pen.
 */
namespace Game.Battle.Levels;

/// <summary>Of gold, with velvet and four stones. Much too large for whoever wears it.</summary>
sealed class CrownModel : Model
{
    const float Radius = 0.62f, Height = 0.34f;

    static readonly Paint Gold = new(0xFFC62E, 0.55f, glow: 0.12f), Velvet = new(0xB3243A, 0.05f), Ermine = new(0xFFF8EA, 0.05f);
    static readonly Paint[] Stones = [new(0xE23B4E, 0.8f, glow: 0.3f), new(0x3F9BE0, 0.8f, glow: 0.3f)];

    protected override void Draw(Pen pen) => DrawOn(pen);

    public static void DrawOn(Pen pen)
    {
        const int Points = 8;
        pen.In(Ermine).Hoop(new(0, 0.07f, 0), Vector3.UnitY, Radius, 0.1f, segments: 28);
        pen.In(Velvet).Dome(new(0, Height * 0.6f, 0), Radius * 0.86f, squash: 0.6f, segments: 24);
        // The profile climbs the outside and comes back down the inside, which gives the band
        // thickness; outside it flares from 0.62 to 0.68.
        pen.In(Gold).Lathe(28, (Radius - 0.05f, 0.1f), (Radius, 0.1f), (Radius + 0.06f, Height), (Radius, Height), (Radius - 0.06f, 0.12f));
        for (var i = 0; i < Points; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Points);
            var (foot, tip) = (new Vector3(cosine, 0, sine) * (Radius + 0.03f), new Vector3(cosine, 0, sine) * (Radius + 0.14f));
            pen.In(Gold).Rod(foot with { Y = Height - 0.06f }, tip with { Y = Height + 0.3f }, 0.15f, 0.03f, segments: 8);
            pen.In(Gold).Ball(tip with { Y = Height + 0.34f }, 0.08f);
            // Points has to stay even, or two stones of one colour meet where the ring closes. Y
            // is set after the scaling, so 1.03 moves a stone outwards only.
            pen.In(Stones[i % 2]).Ball((foot * 1.03f) with { Y = 0.24f }, 0.07f, segments: 8);
        }
        pen.In(Gold).Ball(new(0, Height + 0.24f, 0), 0.13f);
    }
}
