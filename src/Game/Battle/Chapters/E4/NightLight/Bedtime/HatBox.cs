using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E4.Bedtime;

/// <summary>A hat box whose lid rattles when a light comes near. If the light stands before it, it opens, and the cube jumps out.</summary>
[Resource("Levels/HatBox")]
sealed class HatBoxTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(HatBoxModel.Radius * 2, HatBoxModel.Height, HatBoxModel.Radius * 2) },
        new("look", out var look) { Model.Of<HatBoxModel>().Stand() },
        new("gift", out var gift, at: HatBox.Bottom) { Draft("Props/BonusCube") },
        new HatBox { Lid = look.Part("lid"), Gift = gift },
    };
}

/// <inheritdoc cref="HatBoxTemplate"/>
sealed class HatBox : VComponent
{
    /// <summary>Metres: from where the night light sees it and gets curious, where it looks at it from, and where it is close enough.</summary>
    const float Sight = 9, Before = 2.9f, Near = 4.2f;

    /// <summary>Seconds: how long it has to stand there, and of the cube's leap.</summary>
    const float Patience = 0.9f, Leap = 0.8f;

    /// <summary>Where the cube lies: as the box looks, in metres.</summary>
    static readonly Vector3 Landing = new(2.6f, 0, -2.4f);

    /// <summary>So deep the cube lies in the box.</summary>
    public static readonly Vector3 Bottom = new(0, -0.75f, 0);

    Spring lid = new(60, 4);
    float lit;

    public required SceneObject Lid { get; init; }

    /// <summary>Holds the cube.</summary>
    public required SceneObject Gift { get; init; }

    public bool IsOpen { get; private set; }

    /// <summary>Whether the player has the cube from an earlier battle: then nobody is curious.</summary>
    bool IsEmpty => Gift.FindBelow<CubeBonus>() == null;

    /// <summary>Where somebody goes who is curious; null if he does not see it from there, or knows already what is in it.</summary>
    public Vector3? PlaceToLookAt(Vector3 from) => IsOpen || IsEmpty || Vector3.Distance(from, Object.Position) > Sight ? null : Object.Position - Object.Forward * Before;

    protected override void OnFixedUpdate()
    {
        if (IsOpen || IsEmpty || GameOverDetector.Instance is { IsWon: true } || Scene.Find<NightLamp>() is not { Mood: not LampMood.RunDown } lamp)
            return;
        var isNear = Vector3.Distance(lamp.Object.Position, Object.Position) < Near;
        lit = isNear && lamp.Mood == LampMood.Waiting ? lit + Time.Step : 0;
        if (lit > Patience)
            Open();
    }

    protected override void OnUpdate()
    {
        var nearness = !IsEmpty && Scene.Find<NightLamp>() is { } lamp ? Ease.Between(Sight, Near, Vector3.Distance(lamp.Object.Position, Object.Position)) : 0;
        var rattle = nearness * (2 + 4 * lit / Patience) * MathF.Sin((float)(Time.Now * 38 % MathF.Tau));
        lid.Follow(IsOpen ? 104 : 0, Time.Delta);
        Lid.LocalRotation = Space.Turn(-lid.Value - (IsOpen ? 0 : Math.Max(0, rattle)), 0, IsOpen ? 0 : rattle / 2);
    }

    void Open()
    {
        IsOpen = true;
        lid.Push(500);
        BattlefieldSounds.Spring.PlayAt(Object.Position);
        Run(Throw());
    }

    IEnumerator<Wait> Throw()
    {
        for (var part = 0f; part < 1; part = Math.Min(1, part + Time.Delta / Leap))
        {
            Gift.LocalPosition = Vector3.Lerp(Bottom, Landing, part) + new Vector3(0, 10 * part * (1 - part), 0);
            yield return Wait.Frame;
        }
        Gift.LocalPosition = Landing;
    }
}
