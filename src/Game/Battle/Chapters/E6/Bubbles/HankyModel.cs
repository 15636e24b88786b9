namespace Game.Battle.Chapters.E6;

/// <summary>A white handkerchief with a red hem, for the muzzle of whoever says goodbye.</summary>
sealed class HankyModel : Model
{
    static readonly Paint Cloth = new(0xFFFFFF, 0, glow: 0.25f, sway: 0.25f), Hem = new(0xE2452E, 0, sway: 0.25f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default(Vector3), turn: new(-65, 0, 0));
        pen.In(Hem).Box(new(0, -0.45f, 0), new(0.95f, 0.95f, 0.02f), 0);
        pen.In(Cloth).Box(new(0, -0.45f, 0), new(0.8f, 0.8f, 0.05f), 0);
    }
}
