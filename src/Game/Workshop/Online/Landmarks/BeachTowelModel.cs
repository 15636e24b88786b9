using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Half a slice of an orange, as large as a team needs it.</summary>
sealed class BeachTowelModel : Model
{
    static readonly Paint Skin = new(0xFF7010, 0), Flesh = new(0xFFA030, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen) => pen.At(default, turn: new(0, 180, 0)).Citrus(radius: 8.2f, Skin, Flesh, segments: 14, share: 0.5f);
}
