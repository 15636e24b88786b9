using Game.Combat.Marks;
using Game.Combat.RunningGear;
using Game.Presentation;

namespace Game.Tanks.Kit;

/// <summary>
/// A wind-up tank, nose to +z, standing on the ground. Derive from it, give it a hull, and draw one oversized thing on top that tells what the tank can do:
/// from above, the roof is all that players see. Its parts are "hull", "key", "left track" and "right track", and what the recipe adds.
/// </summary>
public abstract class TankModel : Model
{
    /// <summary>The share of its length at which the springs stand before and behind the middle.</summary>
    const float SpringPlace = 0.36f;

    /// <summary>
    /// The length of a tank that rocks as lightly as a <see cref="DamperBody"/> does by itself. Longer ones are heavier, and swing more slowly.
    /// </summary>
    const float LightLength = 1.9f;

    /// <summary>Seconds in which a light tank swings into a new direction by two thirds.</summary>
    const float Inertia = 0.055f;

    /// <summary>The share of a barrel that slides back.</summary>
    const float Recoil = 0.4f;

    public abstract Hull Hull { get; }

    /// <summary>Whether the gun stands in the hull. Then it must look at once where the tank aims.</summary>
    protected virtual bool AimsWithHull => false;

    protected sealed override Baking Baking { get; } = Baking.Toy with { ZenithHeight = 1.1f };

    public sealed override SceneObject Stand(Color? team = null)
    {
        var tank = base.Stand(team);
        tank.Add(new Clockwork());
        return tank;
    }

    /// <summary>Stands as in a battle: put it straight below a tank's body. The hull rocks on its springs, tracks roll as the tank drives and leave marks,
    /// and each gun has a <see cref="ControllableRecoil"/>.</summary>
    public SceneObject StandInBattle(Color team)
    {
        var tank = Stand(team);
        var weight = MathF.Max(1, MathF.Pow(Hull.Length / LightLength, 1.5f));
        var corner = new Vector3((Hull.Width - Hull.TrackWidth) / 2, 0, Hull.Length * SpringPlace);
        SceneObject Corner(string name, int right, int ahead) => tank.Add(new SceneObject(name, at: corner * new Vector3(right, 0, ahead)));
        tank.Part("hull").Add(new DamperBody
        {
            targetFl = Corner("front left", -1, 1),
            targetFr = Corner("front right", 1, 1),
            targetBl = Corner("back left", -1, -1),
            targetBr = Corner("back right", 1, -1),
            m = 0.5f * weight,
            c = 5 * MathF.Sqrt(weight),
            Inertia = AimsWithHull ? 0 : Inertia * weight,
        });
        tank.Part("hull").Add(new SkidMarkSetter { width = Hull.TrackWidth });
        foreach (var piece in Pieces.Where(piece => piece.IsStanding && !piece.IsMarker))
            if (piece.Name is "left track" or "right track")
                tank.Part(piece.Name).Add(new TankTrack());
            else if (piece.Name.StartsWith("gun"))
                tank.Part(piece.Name).Add(new ControllableRecoil { offset = RecoilOf(piece) });
        return tank;
    }

    /// <summary>Draws what makes this tank itself.</summary>
    protected abstract void DrawOn(Pen hull);

    protected sealed override void Draw(Pen pen)
    {
        var hull = pen.Piece("hull");
        Hull.Draw(hull);
        pen.RunningGear(Hull.Gear);
        DrawOn(hull);
    }

    /// <summary>A piece that turns on the deck.</summary>
    /// <param name="ring">The radius of the ring it turns on.</param>
    /// <param name="height">The deck's, unless given.</param>
    protected Pen Turret(Pen hull, float z, float ring = 0.46f, float? height = null)
    {
        var turret = hull.Piece("turret", at: new(0, height ?? Hull.Deck, z));
        turret.In(Paints.Dark).At(0, -0.03f, 0).Lathe(18, (ring, 0), (ring, 0.06f), (0, 0.06f));
        return turret;
    }

    /// <summary>A pen on the sloped front plate: x across, y off the plate, z down the slope.</summary>
    protected Pen FrontPlate(Pen hull) => hull.At(
        new(0, (Hull.Deck + Hull.Belt) / 2 + 0.004f, (Hull.Length - Hull.Glacis) / 2 + 0.012f),
        turn: new(float.RadiansToDegrees(MathF.Atan2(Hull.Deck - Hull.Belt, Hull.Glacis)), 0, 0));

    /// <summary>Slits over the engine.</summary>
    protected void Grille(Pen hull, float z, float width, int slits)
    {
        for (var i = 0; i < slits; i++)
            hull.In(Paints.TeamGrille).Box(0, Hull.Deck + 0.004f, z - i * 0.075f, width, 0.03f, 0.04f, 0.008f);
    }

    float RecoilOf(ModelPiece gun) => Pieces.FirstOrDefault(piece => piece.Parent == gun && piece.Name.EndsWith("muzzle"))?.At.Z * Recoil ?? 0.5f;
}
