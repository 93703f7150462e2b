namespace moriv.vanta.io;

/// <summary>Where a <see cref="Storage"/> keeps its files. Names come with the platform's extension; what is missing is no
/// failure.</summary>
internal interface IMedium
{
    byte[]? Read(string name);
    void Write(string name, byte[]? data);
    bool Exists(string name);
    void Delete(string name);
    int GetSize(string name);
    string[]? GetFiles();
}
