namespace Game.Framework.Widgets;

/// <summary>Gives all graphics of its object and below one finish, such as the grey of what the player does not have yet.</summary>
public sealed class UIMatSetter : UiComponent
{
    public Finish? material { get; set; }

    public void SetMat()
    {
        foreach (var graphic in Object.FindAllBelow<Graphic>(inactive: true))
            graphic.Finish = material;
    }
}
