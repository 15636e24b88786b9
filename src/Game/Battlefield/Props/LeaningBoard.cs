namespace Game.Battlefield.Props;

/// <summary>For whoever stands behind it, and looks down on it.</summary>
[Resource("Props/LeaningBoard")]
sealed class LeaningBoard : Board
{
    protected override float Lean => 40;
}
