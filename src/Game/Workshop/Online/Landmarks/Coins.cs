/*
 * Stands the model beside one box per entry of CoinsModel.Stacks, so drawing and obstacles share
 * places and sizes: seven full-size coins make 7 * 0.34 = 2.38 m.
 */
using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>One drives round them.</summary>
[Resource("Arenas/Coins")]
sealed class Coins : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<CoinsModel>().Stand(),
        CoinsModel.Stacks.Select(static stack => new SceneObject("stack", at: new(stack.X, 0, stack.Z)) { new Obstacle { Size = new(2.4f * stack.Size, CoinsModel.Thick * stack.Size * stack.Count, 2.4f * stack.Size) } }),
    };
}
