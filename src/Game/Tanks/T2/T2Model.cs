/*
 * Draws the Wasp and names the parts that others work with. T2Template takes "gun" and "gun
 * muzzle" for the beam, its clips turn "rump" and hide "sting", and the missile starts from "rump
 * muzzle". Rump and gun are pieces of the turret, so they turn with it.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T2;

/// <summary>A wasp: a beam in front, and behind the striped part "rump" with the part "sting", which leaves it.</summary>
public sealed class T2Model : TankModel
{
    /// <summary>Where its rump points at rest.</summary>
    static readonly Vector3 Back = new(0, 0.12f, -1);

    public override Hull Hull { get; } = new()
    {
        Length = 2.25f,
        Width = 1.46f,
        Deck = 0.68f,
        Belt = 0.48f,
        Wheels = 4,
        WheelRadius = 0.18f,
        Bow = 0.2f,
        Nose = 1.4f,
        Mood = 12,
        HasBareTracks = true,
        Trim = Yellow,
    };

    protected override void DrawOn(Pen hull)
    {
        var turret = Turret(hull, z: 0.12f, ring: 0.44f);
        turret.In(Team).Cast(radius: 0.48f, height: 0.44f);
        turret.OnBothSides(side =>
        {
            side.In(Beam).Ball(new(0.26f, 0.3f, 0.26f), 0.12f, 12);
            side.In(Glass).At(new(0.3f, 0.14f, 0.2f), turn: new(-6, 28, 0)).Convex(0.01f, [.. Wing(0), .. Wing(0.03f)]);
        });
        var gun = turret.Piece("gun", at: new(0, 0.17f, 0.4f));
        var lens = gun.Along(default, Vector3.UnitZ);
        lens.In(Steel).Lathe(14, (0.12f, 0), (0.12f, 0.25f), (0.08f, 0.32f), (0.08f, 0.62f), (0.12f, 0.68f));
        lens.In(Beam).At(0, 0.66f, 0).Lathe(14, (0.1f, 0), (0.07f, 0.04f), (0, 0.06f));
        // The glass begins at 0.66 and is 0.06 deep, so 0.72 is just its tip.
        gun.Mark("gun muzzle", at: new(0, 0, 0.72f));
        DrawRump(turret.Piece("rump", at: new(0, 0.2f, -0.3f)));
    }

    /// <summary>
    /// Four corners at one height; two such outlines 0.03 apart give the wing its thickness.
    /// </summary>
    static Vector3[] Wing(float y) => [new(-0.1f, y, 0), new(0.1f, y, 0), new(-0.2f, y, -0.62f), new(0.12f, y, -0.66f)];

    static void DrawRump(Pen rump)
    {
        var body = rump.Along(default, Back);
        for (var i = 0; i < 4; i++)
        {
            // Rings are 0.12 long but only 0.115 apart, so they overlap and leave no gap. The last
            // ends at 0.505, just past the start of the yellow one at 0.5.
            var (radius, from) = (0.25f + 0.032f * i, 0.04f + 0.115f * i);
            body.In(i % 2 == 0 ? Yellow : Dark).At(0, from, 0).Lathe(18, (radius, 0), (radius + 0.03f, 0.06f), (radius + 0.03f, 0.12f));
        }
        body.In(Yellow).At(0, 0.5f, 0).Lathe(18, (0.37f, 0), (0.33f, 0.15f));
        body.In(Dark).At(0, 0.64f, 0).Lathe(18, (0.335f, 0), (0.25f, 0.15f), (0.16f, 0.15f));
        // Back is a little longer than 1, so it is normalised to make this 0.78 metres. The dark
        // end reaches 0.79, which seats the sting 0.01 inside it.
        var tip = Back.Normalised() * 0.78f;
        rump.Piece("sting", at: tip).In(Cream).Along(default, Back).Lathe(18, (0.25f, 0), (0.13f, 0.14f), (0.03f, 0.38f), (0, 0.39f));
        // Belongs to the rump and not to the sting, so it swings up with the rump and is
        // unaffected when the clip hides the sting.
        rump.Mark("rump muzzle", at: tip, turn: new(0, 180, 0));
    }
}
