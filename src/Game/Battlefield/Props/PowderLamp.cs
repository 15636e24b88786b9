namespace Game.Battlefield.Props;

/// <summary>A paper lamp with barrels around it, and spilt powder between them: whoever flies at its light is among them.</summary>
[Resource("Props/PowderLamp")]
sealed class PowderLamp : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        Draft("Props/PaperLamp"),
        new SpiltPowder(),
        new("powder", at: new(0, 0.03f, 0)) { new Decal { Color = Color.Hex(0x3A2A20, 0.42f), Size = new(2 * SpiltPowder.Reach), Softness = 0.6f } },
        PowderStore.Around(new(1.15f, 0, 1.15f), range: 7.5f),
    };
}
