using Game.Account;
using Game.Data.Scenes;

namespace Game.Combat.Paints;

// What it is painted with.
public partial class HealthColor
{
    /// <summary>The part of a model that wears its paint; the others keep the team's colour.</summary>
    const string PaintedPart = "hull";

    readonly List<ModelView> tankBodyMRs = [];
    Model? defaultModel;
    Material? paint;

    /// <summary>The paint that it wears: a row of the paint table.</summary>
    public int PaintID { get; private set; }

    TankType TankType => tankBody?.tankType ?? (Enum.TryParse<TankType>(VTool_Tank.StrRemoveClone(Object.Name), out var type) ? type : default);

    /// <summary>Paints it anew. What does not exist, or not yet in this version of the game, gives the tank's own paint.</summary>
    /// <param name="pid">0 is the tank's own.</param>
    public void LoadPaint(int pid)
    {
        if (!TableReader.TankPaintTable.TryGetValue(pid, out var row) || row.version_limit > BaseAppController.CurrentIntVersion)
            TableReader.TankPaintTable.TryGetValue(pid = (int)TankType * 1000, out row);
        if (pid == PaintID)
            return;
        PaintID = pid;
        Wear(TankPaints.Make(row?.icon));
        if (row is { has_mesh: true } && Model.Find($"TankPaint/{pid}_mesh") is { } model)
            ExchangeMesh(model);
        else
            RecoverToDefaultMesh();
    }

    /// <summary>The paint that it should wear.</summary>
    public int GetPaintID() =>
        tankBody == null ? (int)TankType * 1000
        : Network.IsClient ? tankBody.tankBattleData.paintID
        : !tankBody.controledByPlayer || SceneFacts.Here.IsShow ? 0
        : LocalDBCtrl.GetTankSelectedPaintID(TankType);

    /// <summary>The player may have chosen another one since.</summary>
    public void HomeViewCheckPaintID() => LoadPaint(LocalDBCtrl.GetTankSelectedPaintID(TankType));

    /// <summary>Gives its parts the shapes that parts of the same names have in another model.</summary>
    public void ExchangeMesh(Model meshes)
    {
        defaultModel ??= (Object.FindPart(PaintedPart)?.Find<ModelView>()?.Shape as ModelPiece)?.Model;
        Object.Dress(meshes);
    }

    /// <summary>Gives its parts their own shapes back.</summary>
    public void RecoverToDefaultMesh()
    {
        if (defaultModel != null)
            Object.Dress(defaultModel);
        defaultModel = null;
    }

    static bool IsPainted(ModelView part) => part.Object.Name == PaintedPart;

    /// <summary>Changes the paint, but neither soot nor pulse.</summary>
    void Wear(Material material)
    {
        if (paint != null)
        {
            (material.Color, material.Soot, material.Embers) = (paint.Color, paint.Soot, paint.Embers);
            targetColorMats.Remove(paint);
        }
        targetColorMats.Add(paint = material);
        foreach (var part in tankBodyMRs)
            part.Material = paint;
    }

    void Paint(ModelView part)
    {
        if (paint == null)
            Wear(TankPaints.Make(null));
        tankBodyMRs.Add(part);
        part.Material = paint!;
    }
}
