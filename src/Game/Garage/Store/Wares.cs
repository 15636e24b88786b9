/*
 * Keys a model of each ware by its number as text, "0" to "5", and stands it in an object of that
 * name.
 */
namespace Game.Garage.Store;

/// <summary>Each <see cref="WareModel"/> under its number.</summary>
[Resource("Store/Wares")]
sealed class Wares : TemplateTable<WareModel>
{
    protected override IReadOnlyDictionary<string, WareModel> Rows =>
        Enumerable.Range(0, WareModel.Count).ToDictionary(static number => $"{number}", static number => new WareModel(number));

    protected override SceneObject Build(string name, WareModel model) => new(name) { model.Stand() };
}
