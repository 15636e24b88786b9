/*
 * Gives typed access to a player's things, with the same four ways in for each kind: whether an id
 * is there, the record itself, a try that may miss, and the whole dictionary. Each ends in the
 * player's GetAll, where the type argument alone picks the table, so an id means something only
 * together with its kind. Nothing is stored here, so each call asks the player anew. The questions
 * by TankType and ExplosionObjectType elsewhere in PlayerQueries rest on these.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game.Data;

/// <content>The same four questions for each kind of thing. What one gets must be there: ask first, or try.</content>
public static partial class PlayerQueries
{
    /// <summary>
    /// Written against the interface, so whatever implements IPlayerData gets these members by
    /// supplying GetAll.
    /// </summary>
    extension(IPlayerData player)
    {
        // The id is the number of the TankType: IfHasTank casts the enum and asks here.
        public bool IfTankContainsData(int id) => player.GetAll<TankDataClass>().ContainsKey(id);
        // The indexer throws KeyNotFoundException for a tank he lacks, and GetTankData and
        // GetTankPropertyValue pass that on. The record is the same object that FindOrAdd finds in
        // PlayerData, so setting a column on it changes the player's data.
        public TankDataClass GetOneTankData(int id) => player.GetAll<TankDataClass>()[id];
        // One lookup in place of asking and then getting. GetTankPropertyLevel uses it to answer 0
        // for a missing tank instead of throwing.
        public bool TryGetOneTankData(int id, [NotNullWhen(true)] out TankDataClass? data) => Try(player, id, out data);
        // In PlayerData a login swaps in new tables, so a dictionary kept from before it goes on
        // showing the old records. Fetch it again rather than hold it.
        public IReadOnlyDictionary<int, TankDataClass> GetAllTankData() => player.GetAll<TankDataClass>();

        public bool IfTank_extraContainsData(int id) => player.GetAll<Tank_extraDataClass>().ContainsKey(id);
        public Tank_extraDataClass GetOneTank_extraData(int id) => player.GetAll<Tank_extraDataClass>()[id];
        // Keyed by the tank's number too, but in a table apart from the tanks: GetTankComponents
        // reads the parts here without asking whether he has the tank, so parts can be counted for
        // one he lacks.
        public bool TryGetOneTank_extraData(int id, [NotNullWhen(true)] out Tank_extraDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, Tank_extraDataClass> GetAllTank_extraData() => player.GetAll<Tank_extraDataClass>();

        // The id is the number of the ExplosionObjectType, as IfHasShell casts it.
        public bool IfShellContainsData(int id) => player.GetAll<ShellDataClass>().ContainsKey(id);
        public ShellDataClass GetOneShellData(int id) => player.GetAll<ShellDataClass>()[id];
        public bool TryGetOneShellData(int id, [NotNullWhen(true)] out ShellDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, ShellDataClass> GetAllShellData() => player.GetAll<ShellDataClass>();

        // Paints have no question by enum as tanks and shells do. The caller passes a bare number,
        // and a tank's number given by mistake would compile and look up the paint with that
        // number.
        public bool IfPaintContainsData(int id) => player.GetAll<PaintDataClass>().ContainsKey(id);
        public PaintDataClass GetOnePaintData(int id) => player.GetAll<PaintDataClass>()[id];
        public bool TryGetOnePaintData(int id, [NotNullWhen(true)] out PaintDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, PaintDataClass> GetAllPaintData() => player.GetAll<PaintDataClass>();

        public bool IfPaint_extraContainsData(int id) => player.GetAll<Paint_extraDataClass>().ContainsKey(id);
        public Paint_extraDataClass GetOnePaint_extraData(int id) => player.GetAll<Paint_extraDataClass>()[id];
        public bool TryGetOnePaint_extraData(int id, [NotNullWhen(true)] out Paint_extraDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, Paint_extraDataClass> GetAllPaint_extraData() => player.GetAll<Paint_extraDataClass>();

        public bool IfComponentContainsData(int id) => player.GetAll<ComponentDataClass>().ContainsKey(id);
        public ComponentDataClass GetOneComponentData(int id) => player.GetAll<ComponentDataClass>()[id];
        public bool TryGetOneComponentData(int id, [NotNullWhen(true)] out ComponentDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, ComponentDataClass> GetAllComponentData() => player.GetAll<ComponentDataClass>();

        public bool IfComponent_extraContainsData(int id) => player.GetAll<Component_extraDataClass>().ContainsKey(id);
        public Component_extraDataClass GetOneComponent_extraData(int id) => player.GetAll<Component_extraDataClass>()[id];
        public bool TryGetOneComponent_extraData(int id, [NotNullWhen(true)] out Component_extraDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, Component_extraDataClass> GetAllComponent_extraData() => player.GetAll<Component_extraDataClass>();

        public bool IfFriendContainsData(int id) => player.GetAll<FriendDataClass>().ContainsKey(id);
        public FriendDataClass GetOneFriendData(int id) => player.GetAll<FriendDataClass>()[id];
        public bool TryGetOneFriendData(int id, [NotNullWhen(true)] out FriendDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, FriendDataClass> GetAllFriendData() => player.GetAll<FriendDataClass>();

        public bool IfCmap_infoContainsData(int id) => player.GetAll<Cmap_infoDataClass>().ContainsKey(id);
        public Cmap_infoDataClass GetOneCmap_infoData(int id) => player.GetAll<Cmap_infoDataClass>()[id];
        public bool TryGetOneCmap_infoData(int id, [NotNullWhen(true)] out Cmap_infoDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, Cmap_infoDataClass> GetAllCmap_infoData() => player.GetAll<Cmap_infoDataClass>();

        public bool IfCmap_favosContainsData(int id) => player.GetAll<Cmap_favosDataClass>().ContainsKey(id);
        public Cmap_favosDataClass GetOneCmap_favosData(int id) => player.GetAll<Cmap_favosDataClass>()[id];
        public bool TryGetOneCmap_favosData(int id, [NotNullWhen(true)] out Cmap_favosDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, Cmap_favosDataClass> GetAllCmap_favosData() => player.GetAll<Cmap_favosDataClass>();

        // GetExtraData reads only the record with id 0, and the review and custom team permissions
        // follow from that one. A record under another id has no effect on them.
        public bool IfPlayer_extraContainsData(int id) => player.GetAll<Player_extraDataClass>().ContainsKey(id);
        public Player_extraDataClass GetOnePlayer_extraData(int id) => player.GetAll<Player_extraDataClass>()[id];
        public bool TryGetOnePlayer_extraData(int id, [NotNullWhen(true)] out Player_extraDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, Player_extraDataClass> GetAllPlayer_extraData() => player.GetAll<Player_extraDataClass>();

        public bool IfStoreContainsData(int id) => player.GetAll<StoreDataClass>().ContainsKey(id);
        public StoreDataClass GetOneStoreData(int id) => player.GetAll<StoreDataClass>()[id];
        public bool TryGetOneStoreData(int id, [NotNullWhen(true)] out StoreDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, StoreDataClass> GetAllStoreData() => player.GetAll<StoreDataClass>();

        public bool IfTaskContainsData(int id) => player.GetAll<TaskDataClass>().ContainsKey(id);
        public TaskDataClass GetOneTaskData(int id) => player.GetAll<TaskDataClass>()[id];
        public bool TryGetOneTaskData(int id, [NotNullWhen(true)] out TaskDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, TaskDataClass> GetAllTaskData() => player.GetAll<TaskDataClass>();

        // Looked up apart from the tasks: finding id 12 here does not mean that GetOneTaskData(12)
        // will succeed.
        public bool IfTask_recordContainsData(int id) => player.GetAll<Task_recordDataClass>().ContainsKey(id);
        public Task_recordDataClass GetOneTask_recordData(int id) => player.GetAll<Task_recordDataClass>()[id];
        public bool TryGetOneTask_recordData(int id, [NotNullWhen(true)] out Task_recordDataClass? data) => Try(player, id, out data);
        public IReadOnlyDictionary<int, Task_recordDataClass> GetAllTask_recordData() => player.GetAll<Task_recordDataClass>();
    }

    /// <summary>
    /// T is inferred from the type of the out argument, so the declared type of data decides which
    /// table is searched. On a miss data is null and the result false; the attribute lets callers
    /// use data without a null check once the result is true.
    /// </summary>
    static bool Try<T>(IPlayerData player, int id, [NotNullWhen(true)] out T? data) where T : SubDataFlager, new() =>
        player.GetAll<T>().TryGetValue(id, out data);
}
