/*
 * Extends the synchronous calls of BaseStorage with ones that hand their result to a callback;
 * CurrentStorage supplies the instance.
 */
namespace Game.Data.Storage;

/// <summary>Keeps them far away, so that an answer takes its time.</summary>
public abstract class NetStorage : BaseStorage
{
    public delegate void OnGetInt(int i);

    public delegate void OnGetString(string s);

    public delegate void OnGetStrings(string[] r);

    /// <summary>
    /// Created on first use, one for each thread, as a ServerStorage, whose getters never invoke
    /// their callbacks: nothing may wait for them.
    /// </summary>
    [field: ThreadStatic] public static NetStorage CurrentStorage => field ??= new ServerStorage();

    public abstract void AsyncInsertMessage(OnGetStrings insert);
    public abstract void AsyncSetMessage(string field, string id, string key, string value);
    public abstract void AsyncGetInt(string field, string id, string key, OnGetInt select);
    public abstract void AsyncGetString(string field, string id, string key, OnGetString select);
}
