namespace moriv.vanta.io;

/// <summary>Files that live as long as the process, in the order in which they were first written.</summary>
internal sealed class HeapMedium : IMedium
{
    public static readonly HeapMedium Instance = new();

    private readonly List<(string Name, byte[]? Data)> files_ = [];

    public byte[]? Read(string name)
    {
        lock (files_)
            return files_.Find(file => file.Name == name).Data;
    }

    public void Write(string name, byte[]? data)
    {
        lock (files_)
        {
            int index = Find(name);
            if (index < 0)
                files_.Add((name, data));
            else
                files_[index] = (name, data);
        }
    }

    public bool Exists(string name)
    {
        lock (files_)
            return Find(name) >= 0;
    }

    public void Delete(string name)
    {
        lock (files_)
            files_.RemoveAll(file => file.Name == name);
    }

    public int GetSize(string name) => Read(name)?.Length ?? -1;

    public string[] GetFiles()
    {
        lock (files_)
            return files_.ConvertAll(file => file.Name).ToArray();
    }

    private int Find(string name) => files_.FindIndex(file => file.Name == name);
}
