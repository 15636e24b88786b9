using Game.Battlefield.Props;
using Game.Presentation.Audio;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Where a piggy bank stands, as whole as it is just now. It feels each shell, and squeaks.</summary>
sealed class PiggyBankPlace : VComponent
{
    /// <summary>Degrees by which it looks up when it is afraid, and by which it trembles, and how fast, in radians per second.</summary>
    const float LookUp = 10, Tremble = 2.5f, Pace = 60;

    /// <summary>Seconds in which it laughs once, by how much it is shaken then, and how high the coin in its slot leaps, in metres of its model.</summary>
    const float Laugh = 1.3f, Shake = 0.5f, Leap = 1.1f;

    Spring squeezed = new(260, 8);
    SceneObject? coin;
    Vector3 slot;
    float laughed;

    /// <summary>It has been hit once more, as this peer sees it.</summary>
    public event Action? Hit;

    public required SceneObject Look { get; init; }
    public required Obstacle Body { get; init; }
    public required Fragile Skin { get; init; }
    public required Curious Eyes { get; init; }
    public required Tally Tally { get; init; }

    /// <summary>Of its model.</summary>
    public required float Size { get; init; }

    /// <summary>Which way the last hit went.</summary>
    public Vector3 Blow => Skin.Blow;

    /// <summary>From 0 to 1.</summary>
    public float Fear { get; set; }

    /// <summary>How many of its cracks are seen.</summary>
    public int Cracks
    {
        get;
        set
        {
            field = value;
            for (var crack = 0; crack < PiggyBankModel.Cracks; crack++)
                Look.Part(PiggyBankModel.Crack(crack)).SetActive(crack < value);
        }
    }

    /// <summary>Whether only its shards are seen.</summary>
    public bool IsBroken
    {
        get;
        set
        {
            if (value && !field)
                Object.Add(Model.Of<ShardsModel>().Stand());
            field = value;
            Look.SetActive(!value);
        }
    }

    /// <summary>From now on one drives through there.</summary>
    public void GiveWay()
    {
        if (!Body.IsDestroyed)
            Body.Vanish();
    }

    protected override void OnCreate()
    {
        Cracks = 0;
        coin = Look.Part(PiggyBankModel.Coin);
        slot = coin.LocalPosition;
        Skin.Broken += Feel;
    }

    protected override void OnLateUpdate()
    {
        LaughOn();
        squeezed.Follow(0, Time.Delta);
        Look.LocalScale = new Vector3(1 - squeezed.Value / 2, 1 + squeezed.Value, 1 - squeezed.Value / 2) * Size;
        if (Fear > 0)
            Look.LocalRotation *= Space.Turn(-LookUp * Fear, 0, Tremble * Fear * MathF.Sin((float)(Time.Now % 60) * Pace));
    }

    /// <summary>The coin dances on its slot, unless it is afraid.</summary>
    void LaughOn()
    {
        var share = (float)(Time.Now / Laugh % 1);
        if (share < laughed)
            squeezed.Push(-Shake);
        laughed = share;
        coin!.LocalPosition = slot + Vector3.Transform(Vector3.UnitY, coin.LocalRotation) * (4 * Leap * (1 - Fear) * share * (1 - share));
    }

    void Feel()
    {
        Skin.Restore();
        Hit.Tell();
        if (!Config.activateFX)
            return;
        squeezed.Push(-2.6f);
        Eyes.Heed(-Skin.Blow);
        BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: 0.7f + 0.12f * Cracks);
    }
}
