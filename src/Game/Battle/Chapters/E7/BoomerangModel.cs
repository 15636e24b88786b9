/*
 * Draws a boomerang as one named piece and stands it in the scene with an endless clip that turns
 * only that piece, so the object itself stays where it is put.
 */
namespace Game.Battle.Chapters.E7;

/// <summary>It flies level, and spins.</summary>
sealed class BoomerangModel : Model
{
    const string Wings = "wings";

    static readonly Paint Blue = new(0x2A5BE8, 0.35f, glow: 0.2f), White = new(0xFFFFFF, 0.3f, glow: 0.25f);

    /// <summary>
    /// One turn takes 1.4 seconds, about 257 degrees per second. It ends at -360, which looks like
    /// 0, and linear easing keeps the pace even where it starts again.
    /// </summary>
    static readonly Clip Spinning = new Clip("spinning") { IsEndless = true }.Turn(Wings, [(0, default), (1.4f, new(0, -360, 0))], Ease.Linear);

    protected override Baking Baking => Baking.Flying;

    /// <summary>Lets it fly on one spot.</summary>
    public static SceneObject Fly(Vector3 at)
    {
        var look = Of<BoomerangModel>().Stand();
        look.Add(new ClipPlayer { Clips = [Spinning], PlaysAtOnce = true });
        return new("boomerang", at) { look };
    }

    protected override void Draw(Pen pen)
    {
        const float Large = 1.35f;
        Vector3 bend = new(0, 0, 1), end = new(1.75f, 0, -0.9f);
        pen = pen.Piece(Wings).At(Matrix4x4.CreateScale(Large, Large / 2, Large));
        pen.In(Blue).Bolster(18, (end with { X = -end.X }, 0.42f), (bend, 0.56f), (end, 0.42f));
        pen.OnBothSides(side => side.In(White).Bolster(18, (Vector3.Lerp(end, bend, 0.22f), 0.49f), (end, 0.46f)));
    }
}
