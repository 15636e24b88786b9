namespace Game.Garage.Boxes;

/// <summary>
/// What all boxes have in common. The movement of each is a <see cref="Clip"/> that also switches on what flies, shines and sounds: the parts "box" (all of
/// it), "gift", "dark" (for as long as the lights are down) and "sound", and whatever it has of its own.
/// </summary>
static class GiftBox
{
    /// <param name="effects">They move with the box.</param>
    public static SceneObject Build(SceneObject model, Clip opening, Sound sound, params SceneObject[] effects)
    {
        model.Part("gift").Add(new SlowTurn());
        return new("gift box", at: new(0, TheatreModel.TubHeight, 0))
        {
            new("box") { model, effects },
            new("dark", active: false),
            new("sound", active: false) { new SoundSource { Sound = sound, Is3D = false, PlaysAtOnce = true } },
            new ClipPlayer { Clips = [opening], UsesRealTime = true },
        };
    }

    /// <summary>A new one of a kind, shut.</summary>
    public static SceneObject Build(GiftBoxType kind) => kind switch
    {
        GiftBoxType.normal_gift_box => CardboardBox.Build(),
        GiftBoxType.battle_gift_box => AmmunitionCase.Build(),
        _ => MusicBox.Build(),
    };
}
