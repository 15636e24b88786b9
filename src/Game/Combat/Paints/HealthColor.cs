using Game.Combat.Damages;
using Game.Combat.Surroundings;

namespace Game.Combat.Paints;

/// <summary>
/// How a tank is seen: it blackens with each hit, pulses while nothing can hurt it, vanishes in bushes, and wears the paint that its player has chosen.
/// It lies on the tank itself, and on models that are only looked at.
/// </summary>
public sealed partial class HealthColor : BaseBehaviour, IStaysOnModel
{
    /// <summary>Seconds for which a wreck glows.</summary>
    const float BurningTime = 4;

    /// <summary>How much soot covers whoever still fights, at most: his colours tell friend from foe.</summary>
    const float MostSoot = 0.3f;

    readonly List<ModelView> meshRenders = [];
    readonly List<Material> targetColorMats = [];
    BaseTankBody? tankBody;
    float checkInBushTime, embers;
    bool invincibleState, meshFilterInited;

    /// <summary>It hides in a bush now, or it does not any more.</summary>
    public event Action<bool>? onGetInBush;

    /// <summary>Parts that are neither coloured nor hidden.</summary>
    public ModelView[] ignoreMeshRenderers { get; set; } = [];

    /// <summary>Parts that are, although they are switched off at first or lie elsewhere.</summary>
    public ModelView[] addedMeshRenderers { get; init; } = [];

    /// <summary>Whether it stands in a bush.</summary>
    public bool inBushState
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            ShowParts();
            onGetInBush.Tell(value);
        }
    }

    /// <summary>What is not seen of it, for as long as it stands in a bush.</summary>
    public IEnumerable<ModelView> HiddenParts => meshRenders.Where(static part => part is { IsDestroyed: false, IsEnabled: false });

    bool IsWreck => tankBody is { HPPercent: <= 0 };

    /// <summary>Takes over parts that the tank was given later. Those that shared a material go on sharing one, but with no other tank.</summary>
    public void AddMeshRenderers(ModelView[] mrs)
    {
        var copies = new Dictionary<Material, Material>();
        foreach (var part in mrs)
        {
            var rule = part.Object.Find<HealthColor_Ignore>();
            if (rule is not { hideInBush: false } && !meshRenders.Contains(part))
                meshRenders.Add(part);
            if (rule is { changeColor: false } || targetColorMats.Contains(part.Material))
                continue;
            if (IsPainted(part))
                Paint(part);
            else if (copies.TryGetValue(part.Material, out var known))
                part.Material = known;
            else
                targetColorMats.Add(part.Material = copies[part.Material] = part.Material.Copy());
        }
        ShowDamage();
        if (inBushState)
            ShowParts();
    }

    /// <summary>Bushes do not hide these parts any more.</summary>
    public void RemoveRenderers(ModelView[] mrs) => meshRenders.RemoveAll(mrs.Contains);

    /// <summary>Gives parts away: they are clean again and seen by all, whatever becomes of the tank. Those that shared a material go on sharing one.</summary>
    public void Release(IReadOnlyCollection<ModelView> parts)
    {
        meshRenders.RemoveAll(parts.Contains);
        var clean = new Dictionary<Material, Material>();
        foreach (var part in parts)
        {
            if (!clean.TryGetValue(part.Material, out var material))
            {
                clean[part.Material] = material = part.Material.Copy();
                (material.Color, material.Glow, material.Soot, material.Embers, material.Dissolved) = (Color.White, Color.Black, 0, 0, 0);
            }
            (part.Material, part.HiddenColor, part.IsEnabled) = (material, null, true);
        }
    }

    /// <summary>Colours all parts that hide in bushes.</summary>
    public void InitMat() => AddMeshRenderers([.. meshRenders]);

    public void SetMatColor(Color c)
    {
        foreach (var material in targetColorMats)
            material.Color = c;
    }

    /// <summary>Lets a wreck go to pieces.</summary>
    /// <param name="share">What is gone already, from 0 to 1.</param>
    public void Crumble(float share)
    {
        foreach (var material in targetColorMats)
            material.Dissolved = share;
    }

    public override void MUpdate()
    {
        if (!meshFilterInited)
            return;
        if (invincibleState)
            Pulse(0.3f * (float)Math.Sin(Math.Tau * Time.Now) + 0.7f);
        if (embers > 0)
        {
            embers = Math.Max(0, embers - Time.Delta / BurningTime);
            ShowDamage();
        }
        if ((checkInBushTime += Time.RealDelta) <= Config.checkInBushInterval)
            return;
        checkInBushTime = 0;
        inBushState = BushReginController.CheckInBush(Object.Position);
    }

    protected override void OnEnable()
    {
        if (!Config.activateFX)
            IsEnabled = false;
        else if (meshFilterInited)
            LoadPaint(GetPaintID());
        else
            Run(Init());
    }

    protected override void OnDestroy()
    {
        if (tankBody == null)
            return;
        tankBody.onGotDamageInfo -= Suffer;
        tankBody.onDead -= Char;
        tankBody.onInvincibleStateChanged -= ShowInvincible;
    }

    /// <summary>What else belongs to the tank puts itself in order first.</summary>
    IEnumerator<Wait> Init()
    {
        yield return Wait.EndOfFrame;
        if ((tankBody = Object.Find<BaseTankBody>()) != null)
        {
            tankBody.onGotDamageInfo += Suffer;
            tankBody.onDead += Char;
            tankBody.onInvincibleStateChanged += ShowInvincible;
            invincibleState = tankBody.invincible;
        }
        meshRenders.AddRange(Object.FindAllBelow<ModelView>().Where(part => part.IsEnabled).Union(addedMeshRenderers).Except(ignoreMeshRenderers).Except(meshRenders)
            .Where(part => part.Object.Find<HealthColor_Ignore>() is not { hideInBush: false }));
        InitMat();
        foreach (var part in ignoreMeshRenderers.Where(IsPainted))
            Paint(part);
        meshFilterInited = true;
        if (PaintID == 0) // else somebody has chosen one already
            LoadPaint(GetPaintID());
    }

    void Suffer(HPModifyInfo info)
    {
        embers = IsWreck ? 1 : 0;
        ShowDamage();
        if (IsWreck)
            ShowParts();
    }

    /// <summary>Who falls blows up, too, though nothing has hit him.</summary>
    void Char(DeadType type)
    {
        if (type == DeadType.FallDead)
            Suffer(default);
    }

    /// <summary>The more it has lost, the more soot covers it; a wreck is black.</summary>
    void ShowDamage()
    {
        var soot = tankBody == null ? 0 : IsWreck ? 1 : (1 - tankBody.HPPercent) * MostSoot;
        foreach (var material in targetColorMats)
            (material.Soot, material.Embers) = (soot, embers);
    }

    void ShowInvincible(bool v)
    {
        invincibleState = v;
        if (!v)
            Pulse(1);
    }

    /// <summary>The darker its paint, the more it shimmers in a light shade of its team's colour.</summary>
    void Pulse(float grey)
    {
        SetMatColor(Color.White * grey);
        var shimmer = meshRenders is [var first, ..] ? Color.Lerp(first.TeamColor, Color.White, 0.25f) * (1.5f * (1 - grey)) : Color.Black;
        foreach (var material in targetColorMats)
            material.Glow = shimmer;
    }

    /// <summary>A wreck hides nowhere.</summary>
    void ShowParts()
    {
        meshRenders.RemoveAll(static part => part.IsDestroyed); // parts get lost in battle
        foreach (var part in meshRenders)
            part.IsEnabled = !inBushState || IsWreck;
    }
}
