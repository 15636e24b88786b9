namespace Game.Battlefield.Props;

/// <summary>A crooked post with a board on it, and a tank with an exclamation mark on the board.</summary>
public sealed class SignModel : Model
{
    static readonly Paint Post = new(0x8A5A38, 0.05f), Board = new(0xF6C945, 0.15f), Edge = new(0xB57C48, 0.08f), Ink = new(0x3A2A20, 0.05f),
        Red = new(0xD8392B, 0.2f);

    protected override void Draw(Pen pen)
    {
        pen.In(Post).Box(0, 0.7f, 0.06f, 0.16f, 1.5f, 0.12f, 0.03f);
        var board = pen.At(new(0, 1.35f, -0.02f), turn: new(48, 0, 4)); // it looks up to the player
        board.In(Edge).Box(0, 0, 0, 1.3f, 0.95f, 0.1f, 0.05f);
        board.In(Board).Box(0, 0, -0.04f, 1.14f, 0.8f, 0.08f, 0.04f);
        var face = board.At(0, 0, -0.085f);
        face.In(Ink).Box(-0.2f, -0.12f, 0, 0.5f, 0.16f, 0.02f, 0.01f);
        face.In(Ink).Box(-0.2f, 0.03f, 0, 0.28f, 0.14f, 0.02f, 0.01f);
        face.In(Ink).Box(-0.42f, 0.05f, 0, 0.24f, 0.055f, 0.02f, 0.008f);
        face.In(Red).Box(0.32f, 0.08f, 0, 0.13f, 0.36f, 0.03f, 0.01f, topWidth: 1.3f);
        face.In(Red).Box(0.32f, -0.2f, 0, 0.13f, 0.12f, 0.03f, 0.01f);
    }
}
