/*
 * Draws the tank as named pieces that T40Template and RemoteControl move. The turret carries the
 * tubes, two muzzle marks and the antenna; DrawDish sets the bowl on the antenna and marks its
 * feed, where the signal leaves.
 */
using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T40;

/// <summary>One giant ear: the part "antenna" turns to whatever its missiles are to hear of, and the "dish" on it nods. The part "tubes" recoils.</summary>
public sealed class T40Model : TankModel
{
    const float DishRadius = 0.58f;

    /// <summary>Where the dish looks at rest: up and ahead.</summary>
    static readonly Vector3 Listening = new(0, 0.8f, 0.6f);

    public override Hull Hull { get; } = new()
    {
        Length = 2.2f,
        Width = 1.66f,
        Deck = 0.66f,
        Belt = 0.47f,
        WheelRadius = 0.15f,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        var turret = Turret(hull, z: 0, ring: 0.3f);
        turret.In(Team).Slab(0.04f, (0.24f, 0.02f, 0.7f), (0.24f, 0.02f, -0.7f), (0.18f, 0.34f, 0.38f), (0.2f, 0.36f, -0.62f));
        turret.In(Glass).Box(0, 0.23f, 0.53f, 0.28f, 0.1f, 0.03f, 0.01f);
        var tubes = turret.Piece("tubes");
        tubes.OnBothSides(side =>
        {
            var ahead = new Vector3(0, 0.06f, 1);
            // Rises 0.06 for each metre ahead, so 1.78 metres on, the mouth is near height 0.17 +
            // 0.11 = 0.28 and z = 1.22. The muzzle marks below lie just beyond it and must follow
            // if the tube changes.
            side.LaunchTube(Team, new(0.48f, 0.17f, -0.56f), ahead, radius: 0.19f, length: 1.78f, Yellow);
            side.In(Cream).Along(new(0.48f, 0.255f, 0.8f), ahead).Lathe(16, (0.2f, 0), (0.2f, 0.08f));
        });
        // Marked on the turret and not on the tubes, so the recoil does not drag the muzzles back.
        turret.Mark("gun muzzle", at: new(0.48f, 0.28f, 1.26f));
        turret.Mark("gun 2 muzzle", at: new(-0.48f, 0.28f, 1.26f));
        var antenna = turret.Piece("antenna", at: new(0, 0.36f, -0.38f));
        antenna.In(Steel).Rod(default, new(0, 0.3f, 0), 0.06f);
        DrawDish(antenna.Piece("dish", at: new(0, 0.28f, 0)));
    }

    static void DrawDish(Pen dish)
    {
        const float R = DishRadius;
        var bowl = dish.Along(default, Listening);
        bowl.In(Cream).Lathe(20, (R * 0.15f, 0), (R * 0.6f, R * 0.16f), (R, R * 0.45f), (R * 0.93f, R * 0.45f), (R * 0.5f, R * 0.22f), (0, R * 0.12f));
        bowl.In(Team).Lathe(20, (R * 0.98f, R * 0.41f), (R * 1.06f, R * 0.43f), (R * 1.06f, R * 0.5f), (R * 0.93f, R * 0.5f));
        // In plain metres, unlike its neighbours: it does not grow with DishRadius.
        bowl.In(TeamHull).Hoop(new(0, 0.135f, 0), Vector3.UnitY, 0.33f, 0.018f);
        bowl.In(Steel).Rod(default, new(0, R * 0.62f, 0), 0.014f);
        bowl.In(Yellow).Ball(new(0, R * 0.62f, 0), R * 0.13f, 10);
        // The mark stands on the dish, not in the tilted bowl, so it works out the place of the
        // yellow ball itself. The pitch of -53 is the slope of Listening, atan(0.8 / 0.6), and
        // must change with it.
        dish.Mark("feed", at: Listening.Normalised() * R * 0.62f, turn: new(-53, 0, 0));
    }
}
