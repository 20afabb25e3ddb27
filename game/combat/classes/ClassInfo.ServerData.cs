public sealed partial class ClassInfo
{
    /// <summary>What is saved of a hero class. Its members are keys of the save slot; a part that is missing begins anew.</summary>
    public sealed class ServerData
    {
        public string id = "";
        public CurrentAbilities? currentAbilities;
        public CurrentParagonPointsServerData? currentParagonPointsServerData;
        public XPLevelServerData? levelServerData;
        public Operations? Operations;

        public ServerData() { }

        /// <summary>The record of a class that was never played.</summary>
        public ServerData(string id)
        {
            this.id = id;
            currentAbilities = new CurrentAbilities(id);
            currentParagonPointsServerData = new CurrentParagonPointsServerData();
            levelServerData = new XPLevelServerData();
            Operations = new Operations();
        }
    }
}
