namespace Game.Battle.Chapters.E5;

/// <summary>What the Collector wears behind his guns, broader than himself: one knows him by it from afar.</summary>
sealed class WornMagnetModel : Model
{
    protected override void Draw(Pen pen) => MagnetModel.DrawGrin(pen.At(new(0, 1.1f, 0), turn: new(-32, 0, 0), scale: 0.55f));
}
