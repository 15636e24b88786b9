namespace Game.Tanks.T34;

/// <summary>What one of the modules of the Backpacker looks like.</summary>
sealed class ModuleModel(Action<Pen> draw) : Model
{
    protected override void Draw(Pen pen) => draw(pen);
}
