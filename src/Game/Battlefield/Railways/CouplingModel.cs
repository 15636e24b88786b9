namespace Game.Battlefield.Railways;

/// <summary>An iron bar, a metre long.</summary>
sealed class CouplingModel : Model
{
    static readonly Paint Iron = new(0x3A3F47, 0.4f);

    protected override void Draw(Pen pen) => pen.In(Iron).Box(0, 0, 0, 0.16f, 0.1f, 1, 0.03f);
}
