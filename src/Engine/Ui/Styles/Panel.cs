namespace Engine.Ui.Styles;

/// <summary>The ground of a group of things that belong together. It stops the pointer.</summary>
public sealed class Panel : Box
{
    public Panel() : this(Looks.Panel) { }

    public Panel(BoxLook look, float radius = 16) : base(look, radius) => IsSolid = true;
}
